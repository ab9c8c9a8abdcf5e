import { updateUser, type ProfileChanges } from "@/api/users/updateUser";
import { useAuthStore } from "@/stores/useAuthStore";

/** Changes the signed-in guest's profile or password. A failure rejects as it is, for the form to explain. */
export async function update({ data }: { data: ProfileChanges }): Promise<void> {
  const session = useAuthStore.getState().data;
  // Callers compare this text.
  if (!session) return Promise.reject("Not loggedIn");
  const { firstName, lastName, internationalPhoneNumberE164Format } = await updateUser({
    data,
    apiToken: session.tokenBase64,
    id: session.user.id,
  });
  const { data: current, setData } = useAuthStore.getState();
  // Signed out, or somebody else, meanwhile.
  if (current?.tokenBase64 !== session.tokenBase64) return;
  // The answer's own `phoneNumber` is the national one, which has lost its country.
  const phoneNumber = internationalPhoneNumberE164Format;
  setData({ ...current, user: { ...current.user, firstName, lastName, phoneNumber } });
}
