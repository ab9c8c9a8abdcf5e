import { useEffect, type RefObject } from "react";

import type { SearchListHandle } from "../searchHandles";

/** A hotel that comes first in the list is to be seen there. */
export function useHighlightInSight(
  hotelId: number | undefined,
  list: RefObject<SearchListHandle | null>,
): void {
  useEffect(() => {
    if (hotelId === undefined) return;
    const frame = requestAnimationFrame(() => list.current?.scrollToTop());
    return () => cancelAnimationFrame(frame);
  }, [hotelId, list]);
}
