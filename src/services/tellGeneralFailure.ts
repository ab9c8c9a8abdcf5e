import { openModal } from "@/design-system/modals/modalStack";
import { getFailureKind } from "@/errors/getFailureKind";
import { intlShape } from "@/i18n/intl";

/** The general alert: what was asked for hasn't happened, and can be asked for again. */
export function tellGeneralFailure(error: unknown): void {
  const isOffline = getFailureKind(error) === "offline";
  openModal("DSModal", {
    title: intlShape.formatMessage({ id: "common.message.error.occurred" }),
    body: isOffline ? intlShape.formatMessage({ id: "common.network.error.message" }).trim() : undefined,
    buttons: [{ label: intlShape.formatMessage({ id: "common.continue" }) }],
  });
}
