import { useNavigation } from "expo-router";
import { useEffect, useRef, useState } from "react";

import { CommercialType, ParentOfferType } from "@/api/schemas/enums";
import { parseISODate } from "@/i18n/dates";
import { openBookingTunnel } from "@/services/tunnel/openBookingTunnel";
import { showBookingRefusal } from "@/services/tunnel/showBookingRefusal";
import type { DaypassOfferSelection } from "@/stores/useDaypassOfferStore";
import { useOffersReloadStore } from "@/stores/useOffersReloadStore";

import { useCanCreateBooking } from "../useCanCreateBooking";
import { closeAndThen, type ClosingNavigation } from "./closeAndThen";

/** Asks whether the passes can be booked, closes their screen and opens the checkout. A screen left meanwhile stays left. */
export function useReserveDaypassOffer({ hotel, ratePlan, checkinDate }: DaypassOfferSelection) {
  const navigation = useNavigation<ClosingNavigation>();
  const { mutateAsync: canBook } = useCanCreateBooking();
  const [isPending, setPending] = useState(false);
  const underWay = useRef(false);
  useEffect(
    () =>
      // Also when the guest closes the screen: it goes away before it is gone.
      navigation.addListener("beforeRemove", () => {
        underWay.current = false;
      }),
    [navigation],
  );
  const policy = ratePlan.policies?.[0];

  async function reserve(quantity: number, counts: Record<string, number>): Promise<void> {
    if (!policy || underWay.current) return;
    underWay.current = true;
    setPending(true);
    const addons = Object.keys(counts).length > 0 ? counts : undefined;
    const choice = { ratePlanPolicyUuid: policy.uuid, quantity, addons };
    try {
      await canBook({ ratePlanUuid: ratePlan.id, checkinDate, ...choice });
    } catch (error) {
      setPending(false);
      useOffersReloadStore.getState().requestOffersReload(hotel.id);
      if (!underWay.current) return;
      underWay.current = false;
      showBookingRefusal(error);
      return;
    }
    if (!underWay.current) return;
    closeAndThen(navigation, () =>
      openBookingTunnel({
        hotel,
        ratePlan,
        checkinDate: parseISODate(checkinDate),
        paymentProvider: policy.paymentType,
        commercialType: CommercialType.DAYPASS,
        parentOfferType: ParentOfferType.ZELMOR,
        ...choice,
      }),
    );
  }

  return { reserve, isPending, canReserve: !!policy };
}
