import { useEffect, useState } from "react";

import { appState } from "@/platform/app-state";
import { productAnalytics } from "@/platform/product-analytics";

const REST_MS = 10_000;

/** Counts the guest's swipes and tells of a burst of them in one event. */
export function useScrollTracking() {
  const [counter] = useState(createSwipeCounter);
  useEffect(() => {
    const unsubscribe = appState.subscribe((state) => {
      if (state === "inactive" || state === "background") counter.flush();
    });
    return () => {
      unsubscribe();
      counter.flush();
    };
  }, [counter]);
  return { handleScrollInteraction: counter.add };
}

export function createSwipeCounter() {
  let count = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function flush() {
    clearTimeout(timer);
    if (count > 0) productAnalytics.track("search__map_caroussel_scroll", { scroll_count: count });
    count = 0;
  }

  function add() {
    count += 1;
    clearTimeout(timer);
    timer = setTimeout(flush, REST_MS);
  }

  return { add, flush };
}
