import { useEffect, useState } from "react";

import { appState } from "@/platform/app-state";
import { onReconnect } from "@/platform/network-status/onReconnect";

/**
 * What couldn't be loaded is worth another try when the line or the app comes back.
 * @param subject what is loaded; a failure counts for it alone
 */
export function useTries(subject: unknown) {
  /** Rises with each new try. */
  const [tries, setTries] = useState(0);
  const [failure, setFailure] = useState<{ tries: number; subject: unknown }>();
  const hasFailed = failure?.tries === tries && failure.subject === subject;
  useEffect(() => {
    if (!hasFailed) return undefined;
    const tryAgain = () => setTries((count) => count + 1);
    const forgetLine = onReconnect(tryAgain);
    const forgetApp = appState.onReturn(tryAgain);
    return () => {
      forgetLine();
      forgetApp();
    };
  }, [hasFailed]);
  return { tries, hasFailed, reportFailure: () => setFailure({ tries, subject }) };
}
