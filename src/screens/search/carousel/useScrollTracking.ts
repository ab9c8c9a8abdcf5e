import { useRef } from "react";

import { productAnalytics } from "@/platform/product-analytics";

import { useAfterBurst } from "../useAfterBurst";

/** Counts the guest's swipes and tells of a burst of them in one event. */
export function useScrollTracking() {
  const count = useRef(0);
  const prolongBurst = useAfterBurst(() => {
    productAnalytics.track("search__map_caroussel_scroll", { scroll_count: count.current });
    count.current = 0;
  });

  function handleScrollInteraction() {
    count.current += 1;
    prolongBurst();
  }

  return { handleScrollInteraction };
}
