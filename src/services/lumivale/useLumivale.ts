import { useLumivaleStore } from "@/stores/useLumivaleStore";
import { useRemoteConfig } from "@/vendors/remote-config/remoteConfig";

/** Whether the market offers Lumivale, and in which city; only its first entry counts. */
export function useLumivale() {
  const market = useRemoteConfig().lumivale?.[0];
  return {
    isLumivaleAvailableOnRemoteConfig: market?.enabled ?? false,
    lumivaleCity: market?.cityName,
    hasLumivaleInSearchResults: useLumivaleStore((state) => state.hasLumivaleInSearchResults),
  };
}
