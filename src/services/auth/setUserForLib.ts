import { appAnalytics } from "@/platform/app-analytics";
import { attribution } from "@/platform/attribution";
import { productAnalytics } from "@/platform/product-analytics";
import { safely } from "@/platform/safely";
import { useAuthStore } from "@/stores/useAuthStore";
import { applyBrazeIdentity } from "@/vendors/engagement/braze";

/**
 * Tells the outside services who is signed in. Right only once the stored session is loaded (`whenLoaded` of the
 * store). App analytics knows everybody by the attribution service's id of the device, signed in or not.
 */
export function setUserForLib(data = useAuthStore.getState().data): void {
  if (data) {
    const accountId = data.user.uuid;
    void safely("guest for attribution", () => attribution.setUserId(accountId));
    void safely("guest for engagement", applyBrazeIdentity);
    void safely("guest for product analytics", () => productAnalytics.setUserId(accountId));
  }
  void nameDevice();
}

async function nameDevice(): Promise<void> {
  try {
    await appAnalytics.setUserId(await attribution.getDeviceId());
  } catch (error) {
    console.error("Error getting AppsFlyer UID", error);
  }
}
