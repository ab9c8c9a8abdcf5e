import type { LoginUserOutput } from "@/api/schemas/users";
import { registerUser } from "@/api/users/registerUser";
import { updateUser } from "@/api/users/updateUser";
import { updateUserNewsletterOptin } from "@/api/users/updateUserNewsletterOptin";
import { getFailureKind } from "@/errors/getFailureKind";

import { login } from "./login";
import { toAuthData } from "./toAuthData";
import { tryPassword } from "./tryPassword";

type NewAccount = Parameters<typeof registerUser>[0]["data"];

interface RegistrationOptions {
  /** Runs once, when the account exists; the login may still fail. */
  onCreated: (account: NewAccount) => void;
  /** Where a registration counts as a goal of its own. */
  skipLoginGoal?: boolean;
}

/**
 * Creates an account and signs in, for as long as one form is open. Pressed again after a failure, it goes on from what
 * is known to exist: an account is never created twice, nor refused to the one who has just created it, and it gets what
 * was corrected in the form since.
 */
export function createRegistration({ onCreated, skipLoginGoal }: RegistrationOptions) {
  /** What the server got of an account that this form created, or may have created without hearing of it. */
  let sent: NewAccount | undefined;
  let isCreated = false;

  function created(account: NewAccount): void {
    sent = account;
    if (!isCreated) onCreated(account);
    isCreated = true;
  }

  async function create(account: NewAccount): Promise<void> {
    try {
      await registerUser({ data: account });
    } catch (error) {
      if (getFailureKind(error) !== "refused") sent = account;
      throw error;
    }
    created(account);
  }

  /** False when the server knows no such account. */
  async function goOnFrom(earlier: NewAccount, account: NewAccount): Promise<boolean> {
    // A new password counts already if only the answer to its change was lost.
    for (const password of new Set([account.password, earlier.password])) {
      const answer = await tryPassword(account.email, password);
      if (!answer) continue;
      created(earlier);
      await correct(answer, { ...earlier, password }, account);
      created(account);
      return true;
    }
    return false;
  }

  return async function register(account: NewAccount): Promise<void> {
    const { email, password } = account;
    if (sent?.email !== email) {
      sent = undefined;
      isCreated = false;
    }
    if (!sent || !(await goOnFrom(sent, account))) await create(account);
    await login({ data: { username: email, password } }, skipLoginGoal);
  };
}

/** Sends what the form says otherwise than before. */
async function correct(answer: LoginUserOutput, earlier: NewAccount, account: NewAccount): Promise<void> {
  const { tokenBase64: apiToken, user } = toAuthData(answer);
  const { id } = user;
  const { firstName, lastName, phoneNumber, password, newsletterSubscription } = account;
  const isOther = (name: keyof NewAccount) => earlier[name] !== account[name];
  if (isOther("newsletterSubscription")) {
    const data = { hasSubscribedToNewsletter: newsletterSubscription };
    await updateUserNewsletterOptin({ id, apiToken, data });
  }
  const passwords = isOther("password") && { oldPassword: earlier.password, newPassword: password };
  if (passwords || isOther("firstName") || isOther("lastName") || isOther("phoneNumber"))
    await updateUser({ id, apiToken, data: { firstName, lastName, phoneNumber, ...passwords } });
}
