import { GOALS_IDS, trackKameleoon } from "@/analytics/experiments/goals";
import { setKameleoonUser } from "@/analytics/experiments/userData";
import type { LoginUserOutput } from "@/api/schemas/users";
import { loginUser } from "@/api/users/loginUser";
import { captureSentryError } from "@/errors/captureSentryError";
import { attribution } from "@/platform/attribution";
import { productAnalytics } from "@/platform/product-analytics";
import { safely } from "@/platform/safely";
import { appsFlyerLogin } from "@/services/attribution/events";
import { joinFavorites } from "@/services/favorites/favorites";
import { useScoring } from "@/services/scoring/useScoring";
import { useAuthStore, type AuthData } from "@/stores/useAuthStore";
import { useFavoriteStore } from "@/stores/useFavoriteStore";
import { ensureBrazeInitialized } from "@/vendors/engagement/braze";

import { forgetAccount } from "./logout";
import { setUserForLib } from "./setUserForLib";
import { toAuthData } from "./toAuthData";

interface Credentials {
  /** `username` is the e-mail address. */
  data: { username: string; password: string };
}

/**
 * Signs in and tells everybody. Once the server has accepted the guest nothing undoes it: a service that fails is
 * reported, and the others still hear of it.
 * @param skipLoginGoal a registration counts as a goal of its own
 */
export async function login(credentials: Credentials, skipLoginGoal = false): Promise<AuthData> {
  try {
    // The device's favourites are to join the account's: they must have been read.
    const [answer] = await Promise.all([loginUser(credentials), useFavoriteStore.whenLoaded]);
    const data = toAuthData(answer);
    const { uuid: accountId } = data.user;

    void safely("sign-in: attribution event", appsFlyerLogin);
    void safely("sign-in: attribution", () => attribution.setUserId(accountId));
    if (!skipLoginGoal) void safely("sign-in: A/B goal", () => trackKameleoon(GOALS_IDS.LOGIN));
    void safely("sign-in: A/B testing", () => setKameleoonUser(true));

    storeSession(data);
    // The service takes the guest's identity from the store.
    void safely("sign-in: engagement", ensureBrazeInitialized);
    void safely("sign-in: scoring", () => useScoring.getState().markScoringActionAsDone("hasLogged"));
    void safely("sign-in: favorites", () => joinFavorites(answer.customer.favoriteHotelsIds));
    setUserForLib(data);
    void safely("sign-in: product analytics", () =>
      productAnalytics.identify({ set: toUserProperties(answer) }),
    );
    return data;
  } catch (error) {
    captureSentryError(error, "Error logging in");
    throw error;
  }
}

function storeSession(data: AuthData): void {
  const { data: previous, setData, setIsLoggedIn } = useAuthStore.getState();
  // A link can open the login page while another guest is signed in.
  if (previous && previous.user.uuid !== data.user.uuid) forgetAccount();
  setData(data);
  setIsLoggedIn(true);
}

const toUserProperties = ({ customer, dataLayer }: LoginUserOutput) => ({
  booking_not_shown_count: dataLayer?.bookingNotShownCount || 0,
  booking_confirmed_count: dataLayer?.bookingConfirmedCount || 0,
  booking_count: dataLayer?.bookingCount || 0,
  booking_consumed_count: dataLayer?.bookingConsumedCount || 0,
  booking_cancelled_count: dataLayer?.bookingCancelledCount || 0,
  customer_id: customer.accountId,
});
