import { useEffect, useEffectEvent, useRef, type RefObject } from "react";
import type { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import type { HotelRouteParams } from "../hotelRouteParams";
import { findChosenSlot, type Choice, type ChosenOffers } from "../offers/chosenOffers";
import { groupByTimeslot } from "../offers/groupByTimeslot";
import { useHotelStore, useHotelStoreHandle } from "../store/HotelStoreProvider";
import { getSectionOffset } from "../tabs/sections";
import { ROOM_ABOVE } from "./pageLayout";
import type { PageScroll } from "./usePageScroll";

/** For the chosen offers to be drawn and laid out; they may be gone by now. */
const PATIENCE_MS = 3000;
/** For the taxes, with which the cards above grow by a line. */
const TAXES_WAIT_MS = 1000;

/**
 * Scrolls once to the time slot or the experience that the guest chose on a card, when the offers are there, unless the
 * guest has touched the page (`stop`) or begun to scroll. For the first slot the page stops at the date above it.
 * @param page what scrolls, or what it fills
 */
export function useChosenOffersScroll(
  page: RefObject<View | null>,
  params: Pick<HotelRouteParams, "timeslot" | "timeslotIndex" | "experience">,
  { getTop, scrollY, goToSection }: Pick<PageScroll, "getTop" | "scrollY" | "goToSection">,
): { chosen: ChosenOffers | undefined; stop: () => void } {
  const { top: topInset } = useSafeAreaInsets();
  const view = useRef<View>(null);
  const store = useHotelStoreHandle();
  const hasOffers = useHotelStore((state) => state.offers !== undefined);
  const isDone = useRef(false);
  const choice = readChoice(params);
  const hasChosen = choice !== undefined;
  const scroll = useEffectEvent((): boolean => {
    const offersTop = getTop("OFFERS");
    if (scrollY.get() > 0) return true;
    if (!view.current || offersTop === undefined) return false;
    const slots = groupByTimeslot(store.getState().offers?.offerAvailabilities);
    const isFirstSlot = choice && !choice.experience && findChosenSlot(slots, choice) === 0;
    if (isFirstSlot) goToSection("OFFERS", (top) => getSectionOffset("OFFERS", top, topInset));
    else
      page.current?.measureInWindow((_pageX, pageY) =>
        view.current?.measureInWindow((_x, y) => {
          const depth = scrollY.get() + y - pageY - offersTop;
          goToSection("OFFERS", (top) => top + depth - topInset - ROOM_ABOVE);
        }),
      );
    return true;
  });
  useEffect(() => {
    if (!hasChosen || !hasOffers) return;
    const start = performance.now();
    let frame: number | undefined;
    const attempt = () => {
      if (isDone.current) return;
      const waited = performance.now() - start;
      const { taxesAndFees, haveTaxesFailed } = store.getState();
      const areCardsWhole = !!taxesAndFees || haveTaxesFailed || waited > TAXES_WAIT_MS;
      isDone.current = (areCardsWhole && scroll()) || waited > PATIENCE_MS;
      frame = requestAnimationFrame(attempt);
    };
    attempt();
    return () => {
      if (frame !== undefined) cancelAnimationFrame(frame);
    };
  }, [hasChosen, hasOffers, store]);

  const stop = () => {
    isDone.current = true;
  };
  return { chosen: choice && { ...choice, view }, stop };
}

function readChoice({
  timeslot,
  timeslotIndex,
  experience,
}: Parameters<typeof useChosenOffersScroll>[1]): Choice | undefined {
  if (timeslot) return { timeslot };
  const index = Number.parseInt(timeslotIndex ?? "", 10);
  if (index >= 0) return { timeslotIndex: index };
  return experience ? { experience } : undefined;
}
