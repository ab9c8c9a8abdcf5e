import { setKameleoonUser } from "@/analytics/experiments/userData";
import { attribution } from "@/platform/attribution";
import { productAnalytics } from "@/platform/product-analytics";
import { safely } from "@/platform/safely";
import { forgetAccountData } from "@/queries/forgetAccountData";
import { clearSecureAuthStorage } from "@/stores/secureAuthStorage";
import { useAuthStore } from "@/stores/useAuthStore";
import { useFavoriteStore } from "@/stores/useFavoriteStore";
import { useTunnelStore } from "@/stores/useTunnelStore";
import { useUserStore } from "@/stores/useUserStore";
import { eraseBrazeUser } from "@/vendors/engagement/braze";

/** What belongs to the guest and not to the device: left behind, it would join the next guest's account. */
export function forgetAccount(): void {
  useUserStore.getState().resetAllExceptLanguageAndCurrency();
  useFavoriteStore.getState().resetFavorites();
  useTunnelStore.getState().forgetBooking();
  forgetAccountData();
}

/**
 * Signs out on this device alone: no request is sent. The engagement service keeps its last user, unless the guest has
 * deleted the account.
 */
export function logout(): void {
  void safely("sign-out: A/B testing", () => setKameleoonUser(false));
  const { data, setData, setIsLoggedIn } = useAuthStore.getState();
  const deleted = useUserStore.getState().hasUserDeleteAccount ? data?.user.uuid : undefined;
  setData(null);
  setIsLoggedIn(false);
  void safely("sign-out: attribution", () => attribution.setUserId(""));
  if (deleted) void safely("sign-out: engagement", () => eraseBrazeUser(deleted));
  forgetAccount();
  void safely("sign-out: product analytics", () => productAnalytics.reset());
  void clearSecureAuthStorage();
}
