import { updateUserNewsletterOptin } from "@/api/users/updateUserNewsletterOptin";
import { captureSentryError } from "@/errors/captureSentryError";
import { tellGeneralFailure } from "@/services/tellGeneralFailure";
import { useAuthStore } from "@/stores/useAuthStore";

import { changeAccount } from "./changeAccount";

let lastChange: Promise<void> = Promise.resolve();

/**
 * Switches the signed-in guest's newsletter on or off. Quick switches reach the server one after the other, so that the
 * last one is what it keeps. Never rejects: a refused change leaves the session's record as it was, and the guest is told.
 */
export function updateNewsletter(hasSubscribedToNewsletter: boolean): Promise<void> {
  const session = useAuthStore.getState().data;
  if (!session) return Promise.resolve();
  // Signed out, or somebody else, meanwhile.
  const isCurrent = () => useAuthStore.getState().data?.tokenBase64 === session.tokenBase64;
  lastChange = lastChange.then(async () => {
    try {
      await changeAccount(
        session,
        () =>
          updateUserNewsletterOptin({
            id: session.user.id,
            apiToken: session.tokenBase64,
            data: { hasSubscribedToNewsletter },
          }),
        ({ user }) => user.newsletterSubscription === hasSubscribedToNewsletter,
      );
    } catch (error) {
      captureSentryError(error, "Error while updating newsletter subscription");
      if (isCurrent()) tellGeneralFailure(error);
      return;
    }
    if (isCurrent()) useAuthStore.getState().setNewsLetterStatus(hasSubscribedToNewsletter);
  });
  return lastChange;
}
