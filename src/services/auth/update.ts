import { updateUser, type ProfileChanges } from "@/api/users/updateUser";
import { useAuthStore, type AuthData } from "@/stores/useAuthStore";

import { changeAccount } from "./changeAccount";
import { refreshUser, withAnswer, type Account } from "./refreshUser";

let lastChange: Promise<unknown> = Promise.resolve();

/**
 * Changes the signed-in guest's profile or password. A failure rejects as it is, for the form to explain. One change goes
 * after the other: a request holds names and phone number together, and would take back what another is about to change.
 */
export function update({ data }: { data: ProfileChanges }): Promise<void> {
  const session = useAuthStore.getState().data;
  // Callers compare this text.
  if (!session) return Promise.reject("Not loggedIn");
  const change = lastChange.then(() => save(session, data));
  lastChange = change.catch(() => undefined);
  return change;
}

async function save(session: AuthData, data: ProfileChanges): Promise<void> {
  // What isn't changed goes along as the server has it by now.
  const { firstName, lastName, phoneNumber } = { ...(await refreshUser(session)).user, ...data };
  const send = () =>
    updateUser({
      data: {
        ...data,
        // The server refuses what is empty: an account without a phone number sends none.
        firstName: firstName || undefined,
        lastName: lastName || undefined,
        phoneNumber: phoneNumber || undefined,
      },
      apiToken: session.tokenBase64,
      id: session.user.id,
    });
  const isShownBy = ({ user }: Account) =>
    user.firstName === firstName && user.lastName === lastName && user.phoneNumber === phoneNumber;
  // No account shows its password: `changePassword` tries it.
  const answer = await (data.newPassword ? send() : changeAccount(session, send, isShownBy));
  const { data: current, setData } = useAuthStore.getState();
  // Signed out, or somebody else, meanwhile.
  if (current?.tokenBase64 !== session.tokenBase64) return;
  setData({ ...current, user: withAnswer({ ...current.user, firstName, lastName, phoneNumber }, answer) });
}
