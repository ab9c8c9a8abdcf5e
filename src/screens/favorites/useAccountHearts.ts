import { useEffect, useEffectEvent, useState } from "react";

import { useOnReturn } from "@/hooks";
import { onReconnect } from "@/platform/network-status/onReconnect";
import { syncFavorites } from "@/services/favorites/favorites";

interface Outcome {
  error?: unknown;
}

const sync = (): Promise<Outcome> =>
  syncFavorites().then(
    () => ({}),
    (error: unknown) => ({ error }),
  );

/**
 * Brings the hearts and the signed-in guest's account together whenever the tab is opened: another phone may have set or
 * emptied some. Until that has gone well, nobody can say that there are none.
 */
export function useAccountHearts() {
  const [outcome, setOutcome] = useState<Outcome>();
  const reload = () => sync().then(setOutcome);
  /** For a guest who has been told of a failure. */
  const retry = () => {
    setOutcome(undefined);
    return reload();
  };
  useEffect(() => void sync().then(setOutcome), []);
  useOnReturn(() => void reload());
  const retryFailed = useEffectEvent(() => {
    if (outcome?.error) void retry();
  });
  useEffect(() => onReconnect(() => retryFailed()), []);
  return { isPending: !outcome, error: outcome?.error, reload, retry };
}
