import { logProfileSeeMyProfileValidate } from "@/analytics/events/catalogue";
import { isHttpFailure } from "@/api/clients";
import type { ProfileChanges } from "@/api/users/updateUser";
import { describeFailure } from "@/errors/describeFailure";
import { systemAlert } from "@/platform/system-alert";
import { isTokenRefused } from "@/services/auth/isTokenRefused";
import { update } from "@/services/auth/update";
import type { AuthData } from "@/stores/useAuthStore";

/** Saves a changed detail. `onSaved` closes the form; after a failure, which the guest is told, the form stays as it is. */
export function useProfileSave({ tokenBase64, user }: AuthData, onSaved: () => void) {
  return async (data: ProfileChanges): Promise<void> => {
    const { firstName, lastName, phoneNumber } = user;
    const values = { firstName, lastName, phoneNumber, ...data };
    try {
      await update({ data });
    } catch (error) {
      const statusCode = isHttpFailure(error) ? error.response?.status : undefined;
      logProfileSeeMyProfileValidate({ values, statusCode });
      // A session that has run out has an alert of its own.
      if (!isTokenRefused(error, tokenBase64)) systemAlert.show({ title: describeFailure(error).brief });
      return;
    }
    onSaved();
    logProfileSeeMyProfileValidate({ values });
  };
}
