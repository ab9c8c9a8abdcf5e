import { openModal } from "@/design-system/modals/modalStack";
import { describeFailure, type FailureDescription } from "@/errors/describeFailure";
import { intlShape } from "@/i18n/intl";

/** The general alert: what was asked for hasn't happened, and can be asked for again. */
export function tellGeneralFailure(error: unknown): void {
  alertFailure(describeFailure(error));
}

export function alertFailure({ title, text }: Pick<FailureDescription, "title" | "text">): void {
  openModal("DSModal", {
    title,
    body: text,
    buttons: [{ label: intlShape.formatMessage({ id: "common.continue" }) }],
  });
}
