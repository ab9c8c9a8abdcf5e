import { useAuthStore, type AuthData } from "@/stores/useAuthStore";

export function getSession(): AuthData | null {
  const { isLoggedIn, data } = useAuthStore.getState();
  return isLoggedIn ? data : null;
}

/** What comes once the guest has signed out is no news to whoever holds the phone by then, and changes nothing of theirs. */
export const isCurrent = ({ tokenBase64 }: AuthData): boolean => getSession()?.tokenBase64 === tokenBase64;

/**
 * To be called when a guest asks for something. What it returns tells later whether they may still hear of it and go on with
 * it: who has no account always may, also once they have signed in.
 */
export function rememberGuest(): () => boolean {
  const session = getSession();
  return () => !session || isCurrent(session);
}
