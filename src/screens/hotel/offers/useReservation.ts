import { useFocusEffect } from "expo-router";
import { useCallback, useEffect } from "react";

import { CommercialType, type ParentOfferType } from "@/api/schemas/enums";
import type { HotelDTO } from "@/api/schemas/hotel";
import type { RatePlanDTO } from "@/api/schemas/offers";
import type { RatePlanPolicyDTO } from "@/api/schemas/policies";
import { topLayer, useLayerStack } from "@/design-system/modals/layerStack";
import { parseISODate } from "@/i18n/dates";
import { openBookingTunnel } from "@/services/tunnel/openBookingTunnel";
import { showBookingRefusal } from "@/services/tunnel/showBookingRefusal";
import { useOffersReloadStore } from "@/stores/useOffersReloadStore";

import type { Reservation } from "../store/hotelStore";
import { useHotelStoreHandle } from "../store/HotelStoreProvider";
import { useCanCreateBooking } from "./useCanCreateBooking";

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
 * at a time, from the tap until its refusal shows or the page has the focus again; other taps do nothing meanwhile. It
 * ends when the guest turns to something else: another date, another screen, details, a calendar or whatever else lies
 * over the page. Its late answer then leads nowhere; a refusal still has the offers loaded anew.
 */
export function useReservation(hotel: HotelDTO, checkinDate: string): Reserve {
  const { mutateAsync: canBook } = useCanCreateBooking();
  const store = useHotelStoreHandle();

  const end = useCallback(() => {
    const { reservation, setReservation } = store.getState();
    if (!reservation?.isLeading) setReservation(undefined);
  }, [store]);
  useEffect(() => end, [end, checkinDate]);
  useEffect(
    () =>
      useLayerStack.subscribe((state, previous) => {
        const top = topLayer(state);
        if (top && top.id !== topLayer(previous)?.id) end();
      }),
    [end],
  );
  useFocusEffect(
    useCallback(() => {
      store.getState().setReservation(undefined);
      return end;
    }, [store, end]),
  );

  return async function reserve({ ratePlan, policy, parentOfferType, delay }) {
    const { reservation: earlier, setReservation } = store.getState();
    if (earlier) return;
    const reservation: Reservation = { offerId: ratePlan.id, isLeading: false };
    const hasEnded = () => store.getState().reservation !== reservation;
    setReservation(reservation);
    if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
    if (hasEnded()) return;
    try {
      await canBook({ ratePlanUuid: ratePlan.id, checkinDate });
    } catch (error) {
      useOffersReloadStore.getState().requestOffersReload(hotel.id);
      if (hasEnded()) return;
      setReservation(undefined);
      showBookingRefusal(error);
      return;
    }
    if (hasEnded()) return;
    setReservation({ ...reservation, isLeading: true });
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
