import { openModal, type ModalButton } from "@/design-system/modals/modalStack";
import { describeFailure } from "@/errors/describeFailure";
import { getErrorDetail } from "@/errors/httpFailures";
import { intlShape } from "@/i18n/intl";
import { formatServerText } from "@/i18n/serverTexts";
import { linking } from "@/platform/linking";
import { alertFailure, tellGeneralFailure } from "@/services/tellGeneralFailure";
import { useTruspilotReviewStore } from "@/stores/useTruspilotReviewStore";

/** @param invitation the address of the review platform's page, if the guest is invited there */
export function tellPublished(invitation: string | undefined): void {
  const { formatMessage } = intlShape;
  const close: ModalButton = { label: formatMessage({ id: "common.close" }) };
  const accept = invitation && {
    label: formatMessage({ id: "hotel-reviews.trustpilot-link" }),
    onPress: () => acceptInvitation(invitation),
  };
  openModal("DSModal", {
    icon: { name: "circle-check", size: 80, color: "smartBlue" },
    title: formatMessage({ id: "review.form.submit.success-title" }),
    body: formatMessage({ id: "review.form.submit.success-subtitle" }),
    buttons: accept ? [accept, close] : [close],
  });
}

function acceptInvitation(address: string): void {
  useTruspilotReviewStore.getState().setHasDisplayedTruspilot();
  linking.open(address).catch(tellGeneralFailure);
}

/** A refusal says in the server's own words what it didn't accept. */
export function tellPublishingFailure(error: unknown): void {
  alertFailure(describeFailure(error, { refused: formatServerText(intlShape, getErrorDetail(error)) }));
}
