import type { CustomerDTO } from "@/api/schemas/users";
import { me } from "@/api/users/me";
import { followAccount } from "@/services/favorites/followAccount";
import { useAuthStore, type AuthData, type AuthUser } from "@/stores/useAuthStore";

/** What the server holds of a guest by now. */
export interface Account {
  user: AuthUser;
  /** None where the answer doesn't tell. */
  favoriteHotelIds: readonly number[] | null | undefined;
}

/** The guest with what an answer tells of them. What it leaves out stays as it was, all of it if it has no body. */
export function withAnswer(user: AuthUser, answer: Partial<CustomerDTO> | null): AuthUser {
  const {
    firstName = user.firstName,
    lastName = user.lastName,
    // The answer's own `phoneNumber` is the national one, which has lost its country.
    internationalPhoneNumberE164Format: phoneNumber = user.phoneNumber,
  } = answer ?? {};
  return { ...user, firstName, lastName, phoneNumber };
}

/** Reads the signed-in guest anew: another phone may have changed them. */
export async function refreshUser(session: AuthData): Promise<Account> {
  const { data: current, setData } = useAuthStore.getState();
  // Something may have changed since the caller looked.
  const known = current?.tokenBase64 === session.tokenBase64 ? current : session;
  const takeOverFavorites = followAccount(session);
  const { customer } = await me({ id: session.user.id, apiToken: session.tokenBase64 });
  const { newsletterSubscription, favoriteHotelsIds: favoriteHotelIds } = customer;
  takeOverFavorites(favoriteHotelIds);
  const user = withAnswer(known.user, customer);
  if (newsletterSubscription) user.newsletterSubscription = newsletterSubscription.subscribedToNewsletter;
  // What has changed here meanwhile is newer than this answer.
  if (useAuthStore.getState().data === known) setData({ ...known, user });
  return { user, favoriteHotelIds };
}
