import { useState } from "react";

import { getFailureText } from "./failureText";

/** Why the last press didn't lead to a booking. A step that is opened anew doesn't greet with what was read before. */
export function useFailureText(failure: unknown): string | undefined {
  const [known] = useState(failure);
  return failure === known ? undefined : getFailureText(failure);
}
