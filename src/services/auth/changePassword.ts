import { getFailureKind } from "@/errors/getFailureKind";
import { useAuthStore } from "@/stores/useAuthStore";

import { tryPassword } from "./tryPassword";
import { update } from "./update";
import { watchLine } from "./watchLine";

/** The account whose last change had no clear answer: it may have been made, and the old password be gone. */
let unsureAccount: string | undefined;

/**
 * Changes the signed-in guest's password. Where the answer doesn't tell what became of it, the new password does: else
 * the guest would be refused for ever, with an old password that was right.
 */
export async function changePassword(passwords: { oldPassword: string; newPassword: string }): Promise<void> {
  const user = useAuthStore.getState().data?.user;
  const waitForLine = watchLine();
  try {
    await update({ data: passwords });
  } catch (error) {
    if (!user) throw error;
    if (getFailureKind(error) !== "refused") {
      unsureAccount = user.uuid;
      await waitForLine();
    }
    const isChanged =
      unsureAccount === user.uuid &&
      (await tryPassword(user.email, passwords.newPassword).catch(() => undefined));
    if (!isChanged) throw error;
  }
  unsureAccount = undefined;
}
