import { useState } from "react";

import type { SearchRequestDTO } from "@/api/schemas/search";

/** One search, from a change by the guest to the next. */
export interface HeldSearch {
  inputs: readonly unknown[];
  request: SearchRequestDTO;
}

/**
 * The request as it was when one of the inputs changed last. What it also tells the server (the time, where the guest
 * is, how the place was sorted before) changes by itself, and must not start the search again.
 */
export function useHeldSearch(inputs: readonly unknown[], getRequest: () => SearchRequestDTO): HeldSearch {
  // Otherwise the compiler keeps what the call answered, and with it the time of an earlier search.
  "use no memo";
  const [held, setHeld] = useState<HeldSearch>(() => ({ inputs, request: getRequest() }));
  if (inputs.every((input, index) => input === held.inputs[index])) return held;
  const next = { inputs, request: getRequest() };
  setHeld(next);
  return next;
}
