import { intlShape } from "@/i18n/intl";
import { drawOwnDialogsWith } from "@/platform/system-alert/ownDialog";

import { openModal } from "./modalStack";

/** Alerts that the system can't show look like the app's own. */
drawOwnDialogsWith(({ title, message, buttons = [], isDismissable = false }) =>
  openModal(isDismissable ? "DSModal" : "DSModalStrict", {
    title,
    body: message,
    hideCloseIcon: true,
    buttons: buttons.length > 0 ? buttons : [{ label: intlShape.formatMessage({ id: "common.cta.ok" }) }],
  }),
);
