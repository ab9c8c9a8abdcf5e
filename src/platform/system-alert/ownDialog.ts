import { openModal } from "@/design-system/modals/modalStack";
import { intlShape } from "@/i18n/intl";

import type { SystemAlertContent } from "./types";

/** Stands in where the system has no alert, or one with too few buttons. */
export function showOwnDialog({ title, message, buttons = [], isDismissable = false }: SystemAlertContent): void {
  openModal(isDismissable ? "DSModal" : "DSModalStrict", {
    title,
    body: message,
    hideCloseIcon: true,
    buttons: buttons.length > 0 ? buttons : [{ label: intlShape.formatMessage({ id: "common.cta.ok" }) }],
  });
}
