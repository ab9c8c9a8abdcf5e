import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import { isHttpFailure } from "@/api/clients";
import { openModal } from "@/design-system/modals/modalStack";
import { getZelmorErrorCode } from "@/errors/getZelmorErrorCode";
import { intlShape } from "@/i18n/intl";

const GENERAL = "common.message.error.occurred";

/** Tells the guest why an offer can't be booked, and the services of a refusal with a business code. */
export function showBookingRefusal(error: unknown): void {
  const refusal = getZelmorErrorCode(error);
  if (refusal) void createTaggingPlan().sendErrorTag(() => refusal.errorTag);
  const { title, body } = refusal ? { title: refusal.message, body: undefined } : withoutCode(error);
  openModal("DSModal", {
    title: intlShape.formatMessage({ id: title }),
    body: body && intlShape.formatMessage({ id: body }),
    buttons: [{ label: intlShape.formatMessage({ id: "common.continue" }) }],
  });
}

/** Only an answer can say that the offer is gone. */
function withoutCode(error: unknown): { title: string; body?: string } {
  const status = isHttpFailure(error) ? error.response?.status : undefined;
  if (status === undefined) return { title: GENERAL, body: "common.network.error.message" };
  return { title: GENERAL, body: status < 500 ? "error.booking.unavailabilityException" : undefined };
}
