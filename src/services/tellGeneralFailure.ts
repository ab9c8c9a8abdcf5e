import { openModal } from "@/design-system/modals/modalStack";
import { describeFailure, type FailureDescription } from "@/errors/describeFailure";
import { intlShape } from "@/i18n/intl";

/** The general alert: what was asked for hasn't happened, and can be asked for again. */
export function tellGeneralFailure(error: unknown): void {
  alertFailure(describeFailure(error));
}

interface FailureAlert extends Pick<FailureDescription, "title" | "text"> {
  /** What it is about, where the guest may be elsewhere by then. */
  subtitle?: string;
}

export function alertFailure({ title, subtitle, text }: FailureAlert): void {
  openModal("DSModal", {
    title,
    subtitle,
    body: text,
    buttons: [{ label: intlShape.formatMessage({ id: "common.continue" }) }],
  });
}
