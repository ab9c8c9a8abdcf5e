import type { CustomerDTO } from "@/api/schemas/users";
import { me } from "@/api/users/me";
import { followAccount } from "@/services/favorites/favorites";
import { useAuthStore, type AuthData, type AuthUser } from "@/stores/useAuthStore";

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
export async function refreshUser(session: AuthData): Promise<AuthUser> {
  const takeOverFavorites = followAccount(session);
  const { customer } = await me({ id: session.user.id, apiToken: session.tokenBase64 });
  takeOverFavorites(customer.favoriteHotelsIds);
  const user = withAnswer(session.user, customer);
  const { newsletterSubscription } = customer;
  if (newsletterSubscription) user.newsletterSubscription = newsletterSubscription.subscribedToNewsletter;
  const { data: current, setData } = useAuthStore.getState();
  // What has changed here meanwhile is newer than this answer.
  if (current === session) setData({ ...session, user });
  return user;
}
