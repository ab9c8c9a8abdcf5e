import { isSureRefusal } from "@/errors/getFailureKind";
import type { AuthData } from "@/stores/useAuthStore";

import { refreshUser, type Account } from "./refreshUser";

/**
 * Sends a change of the signed-in guest's account. When it fails without a refusal, the account itself tells what has
 * happened: the change may have been made and only its answer lost. Rejects when the account doesn't show it, or can't be
 * read: the guest can ask for the same again.
 */
export async function changeAccount<Answer>(
  session: AuthData,
  send: () => Promise<Answer>,
  isShownBy: (account: Account) => boolean,
): Promise<Answer | null> {
  try {
    return await send();
  } catch (error) {
    const account = isSureRefusal(error) ? undefined : await refreshUser(session).catch(() => undefined);
    if (account && isShownBy(account)) return null;
    throw error;
  }
}
