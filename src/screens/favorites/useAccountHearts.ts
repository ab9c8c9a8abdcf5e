import { useEffect, useState } from "react";

import { useOnReturn } from "@/hooks";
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
  useEffect(() => void sync().then(setOutcome), []);
  const reload = () => sync().then(setOutcome);
  useOnReturn(() => void reload());
  return {
    isPending: !outcome,
    error: outcome?.error,
    reload,
    /** The same for a guest who has been told of a failure. */
    retry: () => {
      setOutcome(undefined);
      return reload();
    },
  };
}
