import { updateUser, type ProfileChanges } from "@/api/users/updateUser";
import { useAuthStore } from "@/stores/useAuthStore";

import { refreshUser, withAnswer } from "./refreshUser";

/** Changes the signed-in guest's profile or password. A failure rejects as it is, for the form to explain. */
export async function update({ data }: { data: ProfileChanges }): Promise<void> {
  const session = useAuthStore.getState().data;
  // Callers compare this text.
  if (!session) return Promise.reject("Not loggedIn");
  // A request holds names and phone number together: what isn't changed goes along as the server has it by now.
  const { firstName, lastName, phoneNumber } = { ...(await refreshUser(session)), ...data };
  const answer = await updateUser({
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
  const { data: current, setData } = useAuthStore.getState();
  // Signed out, or somebody else, meanwhile.
  if (current?.tokenBase64 !== session.tokenBase64) return;
  setData({ ...current, user: withAnswer({ ...current.user, firstName, lastName, phoneNumber }, answer) });
}
