import { isSureRefusal } from "@/errors/getFailureKind";
import { readAgain } from "@/queries/readOutcome";
import type { AuthData } from "@/stores/useAuthStore";

import { refreshUser, type Account } from "./refreshUser";
import { watchLine } from "./watchLine";

/**
 * Sends a change of the signed-in guest's account. When it fails without a refusal, the account itself tells what has
 * happened, once the line is back: the change may have been made and only its answer lost. Rejects when the account doesn't
 * show it, or can't be read: the guest can ask for the same again.
 */
export async function changeAccount<Answer>(
  session: AuthData,
  send: () => Promise<Answer>,
  isShownBy: (account: Account) => boolean,
): Promise<Answer | null> {
  const waitForLine = watchLine();
  try {
    return await send();
  } catch (error) {
    if (isSureRefusal(error) || !(await waitForLine())) throw error;
    const account = await readAgain(() => refreshUser(session)).catch(() => undefined);
    if (account && isShownBy(account)) return null;
    throw error;
  }
}
