import { useCallback, useSyncExternalStore } from "react";

interface Loading {
  whenLoaded: Promise<void>;
  isLoaded: () => boolean;
}

/** False until a store's stored state is read back: up to then its values mean nothing yet. */
export function useIsLoaded(store: Loading): boolean {
  const subscribe = useCallback(
    (notify: () => void) => {
      let isSubscribed = true;
      void store.whenLoaded.then(() => isSubscribed && notify());
      return () => {
        isSubscribed = false;
      };
    },
    [store],
  );
  return useSyncExternalStore(subscribe, store.isLoaded);
}
