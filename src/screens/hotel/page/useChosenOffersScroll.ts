import { useEffect, useRef } from "react";
import type { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import type { HotelRouteParams } from "../hotelRouteParams";
import type { ChosenOffers } from "../offers/TimeslotOffers";
import { useHotelStore } from "../store/HotelStoreProvider";
import { getSectionOffset } from "../tabs/sections";
import type { PageScroll } from "./usePageScroll";

/** What lies over the top of the page, and some air. */
const ROOM_ABOVE = 68;

/**
 * Scrolls once to the time slot or the experience that the guest chose on a card, when the offers are there, unless the
 * guest has begun to scroll. For the first slot the page stops at the date above it.
 * @param isHeaderWhole nothing more comes in above the offers, which would move them
 */
export function useChosenOffersScroll(
  { timeslotIndex, experience }: Pick<HotelRouteParams, "timeslotIndex" | "experience">,
  isHeaderWhole: boolean,
  { tops, scrollY, scrollTo }: Pick<PageScroll, "tops" | "scrollY" | "scrollTo">,
): ChosenOffers | undefined {
  const { top: topInset } = useSafeAreaInsets();
  const view = useRef<View>(null);
  const hasOffers = useHotelStore((state) => state.offers !== undefined);
  const isDone = useRef(false);
  const index = Number.parseInt(timeslotIndex ?? "", 10);

  useEffect(() => {
    const offersTop = tops.get().OFFERS;
    if (isDone.current || !isHeaderWhole || !hasOffers || !view.current || offersTop === undefined) return;
    isDone.current = true;
    if (scrollY.get() > 0) return;
    if (index === 0) return scrollTo(getSectionOffset("OFFERS", offersTop, topInset));
    view.current.measureInWindow((_x, y) => scrollTo(scrollY.get() + y - topInset - ROOM_ABOVE));
  }, [index, isHeaderWhole, hasOffers, topInset, tops, scrollY, scrollTo]);

  if (index >= 0) return { timeslotIndex: index, view };
  return experience ? { experience, view } : undefined;
}
