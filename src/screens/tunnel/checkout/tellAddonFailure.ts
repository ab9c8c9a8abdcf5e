import { openModal } from "@/design-system/modals/modalStack";
import { captureSentryError } from "@/errors/captureSentryError";
import { getFailureKind } from "@/errors/getFailureKind";
import { intlShape } from "@/i18n/intl";

/** An extra that the guest chose isn't on the order after all. */
export function tellAddonFailure(error: unknown): void {
  captureSentryError(error, "Error while updating addons");
  const isOffline = getFailureKind(error) === "offline";
  openModal("DSModal", {
    title: intlShape.formatMessage({ id: "common.message.error.occurred" }),
    body: isOffline ? intlShape.formatMessage({ id: "common.network.error.message" }).trim() : undefined,
    buttons: [{ label: intlShape.formatMessage({ id: "common.continue" }) }],
  });
}
