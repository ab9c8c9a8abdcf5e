import { useEffect, useState } from "react";

import { appState } from "@/platform/app-state";

const REST_MS = 10_000;

/**
 * One report for a burst of the guest's doings: `send` runs once they have rested for 10 s, or as soon as the guest leaves
 * the app or the component. Call the returned function, which stays the same, for each of them. It is the first drawing's
 * `send` that runs: what changes, it reads from refs.
 */
export function useAfterBurst(send: () => void): () => void {
  const [burst] = useState(() => createBurst(send));
  useEffect(() => {
    const unsubscribe = appState.subscribe((state) => {
      if (state === "inactive" || state === "background") burst.end();
    });
    return () => {
      unsubscribe();
      burst.end();
    };
  }, [burst]);
  return burst.prolong;
}

function createBurst(send: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;

  function end() {
    if (timer === undefined) return;
    clearTimeout(timer);
    timer = undefined;
    send();
  }

  function prolong() {
    clearTimeout(timer);
    timer = setTimeout(end, REST_MS);
  }

  return { prolong, end };
}
