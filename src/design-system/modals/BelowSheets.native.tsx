import type { ReactNode } from "react";

import { isSheetOpen, useSheets } from "./layerStack";
import { ReachableView } from "./ReachableView";

/** Stands around all that sheets of another kit slide over: they neither hide it from screen readers nor lead into themselves. */
export function BelowSheets({ children }: { children: ReactNode }) {
  const isCovered = useSheets(isSheetOpen);
  return <ReachableView isReachable={!isCovered}>{children}</ReachableView>;
}
