import { useState } from "react";

import { useSpoken } from "./useSpoken";
import type { SpokenProps } from "./useSpoken.types";

/** For what follows from the guest's choices, a count for instance: heard when it changes, not when it is first shown. */
export function useSpokenChange(text: string): SpokenProps {
  const [first] = useState(text);
  const [hasChanged, setHasChanged] = useState(false);
  if (!hasChanged && text !== first) setHasChanged(true);
  return useSpoken(hasChanged && text, "polite");
}
