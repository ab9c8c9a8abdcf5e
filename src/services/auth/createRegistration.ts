import { registerUser } from "@/api/users/registerUser";
import { getFailureKind } from "@/errors/getFailureKind";

import { login } from "./login";

type NewAccount = Parameters<typeof registerUser>[0]["data"];

interface RegistrationOptions {
  /** Runs once, when the account exists; the login may still fail. */
  onCreated: (account: NewAccount) => void;
  /** Where a registration counts as a goal of its own. */
  skipLoginGoal?: boolean;
}

/**
 * Creates an account and signs in, for as long as one form is open. Pressed again after a failure, it goes on from what
 * is known to exist: an account is never created twice, nor refused to the one who has just created it.
 */
export function createRegistration({ onCreated, skipLoginGoal }: RegistrationOptions) {
  /** The address of an account that this form created, or may have created without hearing of it. */
  let known: { email: string; isCertain: boolean } | undefined;

  return async function register(account: NewAccount): Promise<void> {
    const { email, password } = account;
    const logIn = () => login({ data: { username: email, password } }, skipLoginGoal);
    const created = () => {
      known = { email, isCertain: true };
      onCreated(account);
    };

    if (known?.email === email) {
      if (known.isCertain) return void (await logIn());
      try {
        await logIn();
        return created();
      } catch (error) {
        // Refused: there is no such account after all.
        if (getFailureKind(error) !== "refused") throw error;
      }
    }

    try {
      await registerUser({ data: account });
    } catch (error) {
      known = getFailureKind(error) === "refused" ? undefined : { email, isCertain: false };
      throw error;
    }
    created();
    await logIn();
  };
}
