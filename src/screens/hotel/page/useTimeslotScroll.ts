import { useEffect, useRef, useState } from "react";

import { useHotelStore } from "../store/HotelStoreProvider";
import type { PageScroll } from "./usePageScroll";

const GAP = 30;

/**
 * Scrolls once to the time slot that the guest chose on a card, when its offers are there, unless the guest has begun to
 * scroll. The offers tell the height of a slot's block.
 */
export function useTimeslotScroll(
  timeslotIndex: string | undefined,
  scroll: Pick<PageScroll, "tops" | "scrollY" | "scrollTo">,
) {
  const [slotHeight, setSlotHeight] = useState(0);
  const hasOffers = useHotelStore((state) => state.offers !== undefined);
  const isDone = useRef(false);
  const { tops, scrollY, scrollTo } = scroll;
  useEffect(() => {
    const index = Number.parseInt(timeslotIndex ?? "", 10);
    const offersTop = tops.get().OFFERS;
    if (isDone.current || !hasOffers || slotHeight === 0 || offersTop === undefined || !(index >= 0)) return;
    isDone.current = true;
    if (scrollY.get() <= 0) scrollTo(offersTop + (slotHeight + GAP) * index);
  }, [timeslotIndex, hasOffers, slotHeight, tops, scrollY, scrollTo]);
  return setSlotHeight;
}
