import { useEffect, useState } from "react";

import { asyncStore } from "@/platform/async-store";

const KEY = "isFirstLaunch";

/** Whether `setAppLaunched` was never called on this device. The onboarding keeps a mark of its own. */
export function useIsFirstLaunch() {
  const [isFirstLaunch, setFirstLaunch] = useState(false);
  const [isLoading, setLoading] = useState(true);

  useEffect(() => {
    asyncStore
      .getItem(KEY)
      .then(
        (value) => setFirstLaunch(value === null),
        () => undefined,
      )
      .finally(() => setLoading(false));
  }, []);

  async function setAppLaunched(): Promise<void> {
    try {
      await asyncStore.setItem(KEY, "false");
      setFirstLaunch(false);
    } catch (error) {
      console.error("Error setting first launch", error);
    }
  }

  return { isFirstLaunch, isLoading, setAppLaunched };
}
