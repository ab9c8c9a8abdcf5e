import { useRemoteConfig } from "@/services/market/remoteConfig";
import { useLumivaleStore } from "@/stores/useLumivaleStore";

/** Whether the market offers Lumivale, and in which city; only its first entry counts. */
export function useLumivale() {
  const market = useRemoteConfig().lumivale?.[0];
  return {
    isLumivaleAvailableOnRemoteConfig: market?.enabled ?? false,
    lumivaleCity: market?.cityName,
    hasLumivaleInSearchResults: useLumivaleStore((state) => state.hasLumivaleInSearchResults),
  };
}
