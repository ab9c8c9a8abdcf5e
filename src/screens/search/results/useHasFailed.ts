import { useState } from "react";

import type { SearchOutcome } from "./searchOutcome";

/** A failure stays on the screen while the search is tried again, until an answer has come. */
export function useHasFailed(outcome: SearchOutcome | undefined): boolean {
  const [hasFailed, setHasFailed] = useState(false);
  if (outcome && hasFailed !== (outcome === "failed")) setHasFailed(outcome === "failed");
  return hasFailed;
}
