import { useEffect, useEffectEvent, useRef, type RefObject } from "react";
import type { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import type { HotelRouteParams } from "../hotelRouteParams";
import type { ChosenOffers } from "../offers/TimeslotOffers";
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
  { timeslotIndex, experience }: Pick<HotelRouteParams, "timeslotIndex" | "experience">,
  { getTop, scrollY, goToSection }: Pick<PageScroll, "getTop" | "scrollY" | "goToSection">,
): { chosen: ChosenOffers | undefined; stop: () => void } {
  const { top: topInset } = useSafeAreaInsets();
  const view = useRef<View>(null);
  const store = useHotelStoreHandle();
  const hasOffers = useHotelStore((state) => state.offers !== undefined);
  const isDone = useRef(false);
  const index = Number.parseInt(timeslotIndex ?? "", 10);

  const hasChosen = index >= 0 || !!experience;
  const scroll = useEffectEvent((): boolean => {
    const offersTop = getTop("OFFERS");
    if (scrollY.get() > 0) return true;
    if (!view.current || offersTop === undefined) return false;
    if (index === 0) goToSection("OFFERS", (top) => getSectionOffset("OFFERS", top, topInset));
    else
      // Android leaves the status bar out of both.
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
  if (index >= 0) return { chosen: { timeslotIndex: index, view }, stop };
  return { chosen: experience ? { experience, view } : undefined, stop };
}
