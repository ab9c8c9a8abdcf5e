import { useNavigation } from "expo-router";
import { useState } from "react";

import { anonymizeUser } from "@/api/users/anonymizeUser";
import { checkActiveUserBooking } from "@/api/users/checkActiveUserBooking";
import { closeModal, openModal } from "@/design-system/modals/modalStack";
import { captureSentryError } from "@/errors/captureSentryError";
import { describeFailure } from "@/errors/describeFailure";
import { getFailureKind } from "@/errors/getFailureKind";
import { getErrorDetail } from "@/errors/httpFailures";
import { useOneAtATime } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { productAnalytics } from "@/platform/product-analytics";
import { systemAlert } from "@/platform/system-alert";
import { isTokenRefused } from "@/services/auth/isTokenRefused";
import { logout } from "@/services/auth/logout";
import { tellGeneralFailure } from "@/services/tellGeneralFailure";
import { useAuthStore, type AuthData } from "@/stores/useAuthStore";
import { useUserStore } from "@/stores/useUserStore";

/** Only for an account without bookings ahead, and only after a confirmation. */
export function useAccountDeletion({ tokenBase64, user }: AuthData) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const [step, setStep] = useState<"none" | "looking" | "hasBookings" | "confirming" | "deleting">("none");
  const { run: once, isBusy } = useOneAtATime();

  const ask = () =>
    once(async () => {
      setStep("looking");
      try {
        const { has_future_bookings: hasBookings } = await checkActiveUserBooking({ apiToken: tokenBase64 });
        if (hasBookings) setStep("hasBookings");
        // The sheet would lie over the screen to which the guest has gone on.
        else setStep(navigation.isFocused() ? "confirming" : "none");
      } catch (error) {
        setStep("none");
        captureSentryError(error, "Error while looking up future bookings");
        // A session that has run out has an alert of its own, and a guest who went elsewhere needs none.
        if (!isTokenRefused(error, tokenBase64) && navigation.isFocused())
          systemAlert.show({ title: describeFailure(error).brief });
      }
    });

  const remove = () =>
    once(async () => {
      setStep("deleting");
      try {
        await anonymizeUser({ id: user.id, apiToken: tokenBase64 });
      } catch (error) {
        // Done by an earlier request, whose answer was lost.
        if (!getErrorDetail(error)?.includes("already anonymized")) return tellFailure(error);
      }
      setStep("none");
      // Somebody else has signed in meanwhile: what follows signs them out.
      const { data } = useAuthStore.getState();
      if (data && data.user.uuid !== user.uuid) return;
      tellSuccess();
      useUserStore.getState().setHasUserDeleteAccount();
      productAnalytics.track("account_request_deletion", { is_success: true, customer_uuid: user.uuid });
    });

  function tellFailure(error: unknown): void {
    setStep("none");
    captureSentryError(error, "Error while deleting account");
    // The guest has just been told that the session is over.
    if (isTokenRefused(error, tokenBase64)) return;
    if (getFailureKind(error) !== "refused") return tellGeneralFailure(error);
    openModal("DSModal", {
      title: formatMessage({ id: "profile.delete_account.blacklist.title" }),
      body: formatMessage({ id: "profile.delete_account.blacklist.content" }),
      buttons: [{ label: formatMessage({ id: "common.continue" }) }],
    });
  }

  /** Its own control alone closes it, since that is what signs the guest out. The page then leaves by itself. */
  function tellSuccess(): void {
    openModal("DSModalStrict", {
      title: formatMessage({ id: "profile.deleteaccount.confirmation" }),
      onClose: () => {
        closeModal("DSModalStrict");
        logout();
      },
    });
  }

  return { step, isBusy, ask, remove, cancel: () => setStep("none") };
}
