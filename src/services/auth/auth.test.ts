import type { LoginUserOutput } from "@/api/schemas/users";
import { addUserFavorite } from "@/api/users/addUserFavorite";
import { loginUser } from "@/api/users/loginUser";
import { me } from "@/api/users/me";
import { updateUser } from "@/api/users/updateUser";
import { updateUserNewsletterOptin } from "@/api/users/updateUserNewsletterOptin";
import { useModalStack } from "@/design-system/modals/modalStack";
import { abClient } from "@/platform/ab-client";
import { appAnalytics } from "@/platform/app-analytics";
import { attribution } from "@/platform/attribution";
import { crashReporter } from "@/platform/crash-reporter";
import { engagement } from "@/platform/engagement";
import { journal } from "@/platform/journal";
import { productAnalytics } from "@/platform/product-analytics";
import { secureStore } from "@/platform/secure-store";
import { queryClient } from "@/queries/queryClient";
import { useScoring } from "@/services/scoring/useScoring";
import { useAuthStore } from "@/stores/useAuthStore";
import { useFavoriteStore } from "@/stores/useFavoriteStore";
import { useTunnelStore, type TunnelContext } from "@/stores/useTunnelStore";
import { useUserStore } from "@/stores/useUserStore";

import { changePassword } from "./changePassword";
import { login } from "./login";
import { logout } from "./logout";
import { update } from "./update";
import { updateNewsletter } from "./updateNewsletter";

jest.mock("@/api/users/loginUser");
jest.mock("@/api/users/addUserFavorite");
jest.mock("@/api/users/me");
jest.mock("@/api/users/updateUser");
jest.mock("@/api/users/updateUserNewsletterOptin");

const credentials = { data: { username: "ada@example.org", password: "x" } };
const answer = {
  apiToken: "secret",
  customer: {
    id: 7,
    accountId: "acc-1",
    email: "ada@example.org",
    firstName: "Ada",
    lastName: "L",
    internationalPhoneNumberE164Format: "+33612345678",
    newsletterSubscription: null,
    favoriteHotelsIds: [9, 12],
  },
  dataLayer: { bookingCount: 3, bookingConfirmedCount: null },
} as unknown as LoginUserOutput;
const user = {
  uuid: "acc-1",
  id: 7,
  email: "ada@example.org",
  firstName: "Ada",
  lastName: "L",
  phoneNumber: "+33612345678",
};

const favorites = () => useFavoriteStore.getState().favorites;
/** Calls and their values, without the many attributes of the A/B service. */
const told = () =>
  journal
    .entries()
    .filter(({ name }) => name !== "data")
    .map(({ service, name, payload }) => [service, name, payload]);

beforeEach(async () => {
  jest.restoreAllMocks();
  jest.mocked(loginUser).mockReset().mockResolvedValue(answer);
  jest.mocked(addUserFavorite).mockReset().mockResolvedValue(undefined);
  jest.mocked(updateUser).mockReset();
  jest.spyOn(crashReporter, "captureException").mockImplementation();
  jest.spyOn(console, "error").mockImplementation();
  jest.spyOn(abClient, "getVisitorCode").mockReturnValue("v");
  await Promise.all([useAuthStore.whenLoaded, useFavoriteStore.whenLoaded, useUserStore.whenLoaded]);
  useAuthStore.getState().reset();
  useFavoriteStore.setState({ favorites: [5, 9] });
  useScoring.getState().resetScoringAction();
  useModalStack.setState({ entries: [] });
  journal.clear();
});

test("signs in: stores the session, joins the favourites and tells the services in order", async () => {
  const data = await login(credentials);
  expect(data).toEqual({
    tokenBase64: btoa("secret:acc-1"),
    rawToken: "secret",
    user,
    dataLayer: answer.dataLayer,
  });
  expect(useAuthStore.getState()).toMatchObject({ isLoggedIn: true, data });
  expect(jest.mocked(addUserFavorite).mock.calls).toEqual([
    [{ id: 7, apiToken: data.tokenBase64, data: { hotelIds: [5, 9] } }],
  ]);
  expect(favorites()).toEqual([5, 9, 12]);
  expect(useScoring.getState().actions.hasLogged).toBe(true);

  await new Promise(process.nextTick);
  const { phoneNumber, email, firstName, lastName } = user;
  expect(told()).toEqual([
    ["attribution", "af_login", {}],
    ["attribution", "set-user-id", { id: "acc-1" }],
    ["ab-client", "conversion", { visitorCode: "v", goalId: 315639, revenue: undefined }],
    ["engagement", "start", undefined],
    ["engagement", "set-user", { id: "acc-1", phoneNumber, email, firstName, lastName }],
    ["product-analytics", "identify", expect.anything()],
    ["attribution", "set-user-id", { id: "acc-1" }],
    ["engagement", "set-user", expect.anything()],
    ["product-analytics", "set-user-id", { id: "acc-1" }],
    [
      "product-analytics",
      "identify",
      {
        set: {
          booking_not_shown_count: 0,
          booking_confirmed_count: 0,
          booking_count: 3,
          booking_consumed_count: 0,
          booking_cancelled_count: 0,
          customer_id: "acc-1",
        },
      },
    ],
    ["app-analytics", "set-user-id", { id: "browser" }],
  ]);
});

test("signs in and out although every outside service and the favourites' upload fail", async () => {
  for (const vendor of [abClient, appAnalytics, attribution, engagement, productAnalytics]) {
    for (const name of Object.keys(vendor)) {
      jest.spyOn(vendor as unknown as Record<string, () => void>, name).mockImplementation(() => {
        throw new Error(name);
      });
    }
  }
  jest.mocked(addUserFavorite).mockRejectedValue(new Error("upload"));
  await login(credentials);
  expect(useAuthStore.getState().isLoggedIn).toBe(true);
  expect(favorites()).toEqual([5, 9, 12]);

  logout();
  expect(useAuthStore.getState()).toMatchObject({ isLoggedIn: false, data: null });
  expect(favorites()).toEqual([]);
});

test("leaves everything as it was when the server refuses", async () => {
  jest.mocked(loginUser).mockRejectedValue("refused");
  await expect(login(credentials)).rejects.toBe("refused");
  expect(useAuthStore.getState().data).toBeNull();
  expect(journal.entries()).toEqual([]);
});

test("signs out: what the account owns goes, what the device owns stays", async () => {
  await login(credentials);
  useUserStore.setState({ currency: "CHF", forcedLanguage: "de", hasJustMadeReservation: true });
  const load = (queryKey: string[], isOfAccount: boolean) =>
    queryClient.fetchQuery({ queryKey, queryFn: () => 1, gcTime: Infinity, meta: { isOfAccount } });
  await Promise.all([load(["bookings"], true), load(["searchHotels"], false)]);
  const context = { quantity: 2 } as TunnelContext;
  useTunnelStore.setState({ context, booking: { customer: user } as never, bookingUuid: "b1" });
  journal.clear();

  logout();
  expect(useTunnelStore.getState()).toMatchObject({ context, booking: undefined, bookingUuid: undefined });
  expect(useUserStore.getState()).toMatchObject({
    currency: "CHF",
    forcedLanguage: "de",
    hasJustMadeReservation: false,
  });
  expect(
    queryClient
      .getQueryCache()
      .getAll()
      .map(({ queryKey }) => queryKey),
  ).toEqual([["searchHotels"]]);
  expect(useScoring.getState().actions.hasLogged).toBe(true);
  expect(told()).toEqual([
    ["attribution", "set-user-id", { id: "" }],
    ["product-analytics", "reset", undefined],
  ]);
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect((await secureStore.getItem("persist_auth")) ?? "").not.toContain("secret");
});

test("takes what the engagement service knows of a deleted account away from it", async () => {
  await login(credentials);
  useUserStore.getState().setHasUserDeleteAccount();
  journal.clear();
  logout();
  expect(told()).toContainEqual(["engagement", "erase-user", { id: "acc-1" }]);
});

test("waits for the favourites that the device holds", async () => {
  const { whenLoaded } = useFavoriteStore;
  let finishLoading = () => {};
  useFavoriteStore.whenLoaded = new Promise((resolve) => (finishLoading = resolve));
  const signedIn = login(credentials);
  await new Promise(process.nextTick);
  useFavoriteStore.setState({ favorites: [77] });
  finishLoading();
  await signedIn;
  useFavoriteStore.whenLoaded = whenLoaded;
  expect(addUserFavorite).toHaveBeenCalledWith(expect.objectContaining({ data: { hotelIds: [77] } }));
  expect(favorites()).toEqual([77, 9, 12]);
});

test("keeps one guest's favourites out of the account of another who signs in over them", async () => {
  await login(credentials);
  const customer = { ...answer.customer, accountId: "acc-2", favoriteHotelsIds: [30] };
  jest.mocked(loginUser).mockResolvedValue({ ...answer, customer });
  await login(credentials);
  expect(favorites()).toEqual([30]);
  expect(addUserFavorite).toHaveBeenCalledTimes(1);
});

test("changes one detail of the guest as the server holds them by now, unless the guest has gone", async () => {
  await expect(update({ data: { firstName: "Eve" } })).rejects.toBe("Not loggedIn");
  expect(updateUser).not.toHaveBeenCalled();

  await login(credentials);
  const stored = () => useAuthStore.getState().data?.user;
  // Changed on another phone, which also left the account without a number.
  const lastName = "M";
  const customer = { ...answer.customer, lastName, internationalPhoneNumberE164Format: null };
  jest.mocked(me).mockResolvedValue({ customer } as never);
  // Some servers answer a change with no body.
  await update({ data: { firstName: "Eve" } });
  expect(jest.mocked(updateUser).mock.lastCall![0].data).toEqual({ firstName: "Eve", lastName });
  expect(stored()).toMatchObject({ firstName: "Eve", lastName });

  const changed = { firstName: "Eve", lastName: "N", phoneNumber: "+447400123456" };
  const { phoneNumber: internationalPhoneNumberE164Format } = changed;
  jest.mocked(updateUser).mockResolvedValue({
    ...changed,
    phoneNumber: "07400 123456",
    internationalPhoneNumberE164Format,
  } as never);
  await update({ data: { phoneNumber: changed.phoneNumber } });
  expect(stored()).toEqual({ ...user, ...changed });

  const updated = update({ data: { firstName: "Eve" } });
  logout();
  await updated;
  expect(stored()).toBeUndefined();
});

/** The account as the server holds it: each answer is slower than the one after it. */
function keepAccount() {
  const held = { firstName: "Ada", lastName: "L", phoneNumber: "+33612345678", isSubscribed: false };
  let answerTime = 40;
  const customer = () => ({
    ...answer.customer,
    ...held,
    internationalPhoneNumberE164Format: held.phoneNumber,
    newsletterSubscription: { subscribedToNewsletter: held.isSubscribed },
  });
  jest.mocked(me).mockImplementation(async () => ({ customer: customer() }) as never);
  jest.mocked(updateUser).mockImplementation(async ({ data }) => {
    await new Promise((resolve) => setTimeout(resolve, (answerTime /= 2)));
    Object.assign(held, data);
    return customer() as never;
  });
  return held;
}

test("keeps both of two details that are saved shortly after each other, and the second after a refusal", async () => {
  await login(credentials);
  const held = keepAccount();
  const changes = { firstName: "Eve", phoneNumber: "+447400123456" };
  const { firstName, phoneNumber } = changes;
  await Promise.all([update({ data: { firstName } }), update({ data: { phoneNumber } })]);
  expect(held).toMatchObject(changes);
  expect(useAuthStore.getState().data?.user).toMatchObject(changes);

  jest.mocked(updateUser).mockRejectedValueOnce("refused");
  const refused = update({ data: { firstName: "Mia" } });
  const saved = update({ data: { lastName: "M" } });
  await expect(refused).rejects.toBe("refused");
  await saved;
  expect(held).toMatchObject({ ...changes, lastName: "M" });
});

test("takes for made what the account shows after its answer was lost, and tells the rest", async () => {
  await login(credentials);
  const held = keepAccount();
  const lost = Object.assign(new Error("lost"), { isAxiosError: true });
  const known = () => useAuthStore.getState().data?.user;
  const alerts = () => useModalStack.getState().entries.length;

  jest.mocked(updateUser).mockImplementationOnce(async ({ data }) => {
    Object.assign(held, data);
    throw lost;
  });
  await update({ data: { firstName: "Eve" } });
  expect(known()?.firstName).toBe("Eve");
  jest.mocked(updateUser).mockRejectedValueOnce(lost);
  await expect(update({ data: { firstName: "Mia" } })).rejects.toBe(lost);

  jest.mocked(updateUserNewsletterOptin).mockImplementationOnce(async () => {
    held.isSubscribed = true;
    throw lost;
  });
  await updateNewsletter(true);
  expect([known()?.newsletterSubscription, alerts()]).toEqual([true, 0]);
  jest.mocked(updateUserNewsletterOptin).mockRejectedValueOnce(lost);
  await updateNewsletter(false);
  expect([known()?.newsletterSubscription, alerts()]).toEqual([true, 1]);
});

test("takes a new password for changed once it works, when the answer to its change was lost", async () => {
  const passwords = { oldPassword: "Old", newPassword: "New" };
  const failure = (status?: number) =>
    Object.assign(new Error("failed"), { isAxiosError: true, response: status && { status } });
  await login(credentials);
  jest.mocked(me).mockResolvedValue({ customer: answer.customer } as never);
  jest.mocked(loginUser).mockClear();
  journal.clear();

  const wrongOldPassword = failure(400);
  jest.mocked(updateUser).mockRejectedValue(wrongOldPassword);
  await expect(changePassword(passwords)).rejects.toBe(wrongOldPassword);
  expect(loginUser).not.toHaveBeenCalled();

  const lost = failure();
  jest.mocked(updateUser).mockRejectedValueOnce(lost);
  jest.mocked(loginUser).mockRejectedValueOnce(failure());
  await expect(changePassword(passwords)).rejects.toBe(lost);
  // Refused now, since the old password is gone.
  await changePassword(passwords);
  expect(loginUser).toHaveBeenLastCalledWith({ data: { username: user.email, password: "New" } });
  expect(journal.entries()).toEqual([]);
  await expect(changePassword(passwords)).rejects.toBe(wrongOldPassword);
});

test("lets the last of several quick switches of the newsletter count", async () => {
  await login(credentials);
  const isSubscribed = () => useAuthStore.getState().data?.user.newsletterSubscription;
  const sent: boolean[] = [];
  let answerTime = 20;
  jest.mocked(updateUserNewsletterOptin).mockImplementation(async ({ data }) => {
    // Every answer is quicker than the one before.
    await new Promise((resolve) => setTimeout(resolve, (answerTime /= 2)));
    sent.push(data.hasSubscribedToNewsletter);
  });
  await Promise.all([true, false, true].map(updateNewsletter));
  expect([sent, isSubscribed()]).toEqual([[true, false, true], true]);

  jest.mocked(updateUserNewsletterOptin).mockRejectedValueOnce(new Error("refused"));
  await updateNewsletter(false);
  expect([isSubscribed(), useModalStack.getState().entries.length]).toEqual([true, 1]);

  const late = updateNewsletter(false);
  logout();
  await late;
  expect(useAuthStore.getState().data).toBeNull();
});
