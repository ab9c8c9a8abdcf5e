import { useEffect, type ReactNode } from "react";

import { rememberFocus } from "./keyboardFocus";
import { isSheetOpen, useSheets } from "./layerStack";
import { ReachableView } from "./ReachableView";

/** Stands around all that sheets of another kit slide over: they neither hide it from screen readers nor lead back to it. */
export function BelowSheets({ children }: { children: ReactNode }) {
  const isCovered = useSheets(isSheetOpen);
  useEffect(() => (isCovered ? rememberFocus() : undefined), [isCovered]);
  return <ReachableView isReachable={!isCovered}>{children}</ReachableView>;
}
