import { useFocusEffect } from "expo-router";
import { useCallback, useEffect, useRef } from "react";

import { CommercialType, type ParentOfferType } from "@/api/schemas/enums";
import type { HotelDTO } from "@/api/schemas/hotel";
import type { RatePlanDTO } from "@/api/schemas/offers";
import type { RatePlanPolicyDTO } from "@/api/schemas/policies";
import { parseISODate } from "@/i18n/dates";
import { openBookingTunnel } from "@/services/tunnel/openBookingTunnel";
import { showBookingRefusal } from "@/services/tunnel/showBookingRefusal";

import { useCanCreateBooking } from "./useCanCreateBooking";

interface ReservationOptions {
  hotel: HotelDTO;
  /** The page's date, "yyyy-MM-dd". */
  checkinDate: string;
  /** The server refused: what it offers has changed. */
  onRefused: () => void;
}

interface Choice {
  ratePlan: RatePlanDTO;
  policy: RatePlanPolicyDTO;
  parentOfferType: ParentOfferType;
  /** Before the server is asked: details have to slide out of the way. */
  delay?: number;
}

export type Reserve = (choice: Choice) => Promise<void>;

/**
 * Reserves an offer of the page: asks whether it can be booked and opens the checkout with it. There is one reservation
 * at a time, from the tap until its refusal shows or the page has the focus again; other taps do nothing meanwhile. One
 * whose page was left, or whose date was changed, leads nowhere.
 */
export function useReservation({ hotel, checkinDate, onRefused }: ReservationOptions): Reserve {
  const { mutateAsync: canBook } = useCanCreateBooking();
  const underWay = useRef<{ isLeading: boolean }>(undefined);

  const drop = useCallback(() => {
    if (!underWay.current?.isLeading) underWay.current = undefined;
  }, []);
  useEffect(() => drop, [drop, checkinDate]);
  useFocusEffect(
    useCallback(() => {
      underWay.current = undefined;
      return drop;
    }, [drop]),
  );

  return async function reserve({ ratePlan, policy, parentOfferType, delay }) {
    if (underWay.current) return;
    const reservation = { isLeading: false };
    underWay.current = reservation;
    if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
    if (underWay.current !== reservation) return;
    try {
      await canBook({ ratePlanUuid: ratePlan.id, checkinDate });
    } catch (error) {
      if (underWay.current !== reservation) return;
      underWay.current = undefined;
      showBookingRefusal(error);
      onRefused();
      return;
    }
    if (underWay.current !== reservation) return;
    reservation.isLeading = true;
    openBookingTunnel({
      hotel,
      ratePlan,
      ratePlanPolicyUuid: policy.uuid,
      checkinDate: parseISODate(checkinDate),
      paymentProvider: policy.paymentType,
      commercialType: CommercialType.ZELMOR,
      parentOfferType,
    });
  };
}
