import { logProfileSeeMyProfileValidate } from "@/analytics/events/catalogue";
import type { ProfileEdit } from "@/analytics/events/payloads";
import { isHttpFailure } from "@/api/clients";
import { useIntl } from "@/i18n/intl";
import { systemAlert } from "@/platform/system-alert";
import { isTokenRefused } from "@/services/auth/isTokenRefused";
import { update } from "@/services/auth/update";
import type { AuthData } from "@/stores/useAuthStore";

/**
 * Saves names and phone number, the latter in E.164 form. `onSaved` closes the form; after a failure, which the guest is
 * told, the form stays as it is.
 */
export function useProfileSave({ tokenBase64 }: AuthData, onSaved: () => void) {
  const { formatMessage } = useIntl();
  return async (values: ProfileEdit["values"]): Promise<void> => {
    try {
      await update({ data: values });
    } catch (error) {
      const statusCode = isHttpFailure(error) ? error.response?.status : undefined;
      logProfileSeeMyProfileValidate({ values, statusCode });
      // A session that has run out has an alert of its own.
      if (!isTokenRefused(error, tokenBase64))
        systemAlert.show({ title: formatMessage({ id: "common.message.error.occurred" }) });
      return;
    }
    onSaved();
    logProfileSeeMyProfileValidate({ values });
  };
}
