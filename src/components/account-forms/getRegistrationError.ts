import { isHttpFailure } from "@/api/clients";
import { getFailureKind } from "@/errors/getFailureKind";
import { getErrorDetail } from "@/errors/httpFailures";
import type { MessageId } from "@/i18n/messages/en";

/** Why somebody couldn't be registered, with an account or as a guest. */
export function getRegistrationError(error: unknown): MessageId {
  const detail = (isHttpFailure(error) && getErrorDetail(error)) || "";
  if (detail.includes("api.user_account.email_address.already_exists")) {
    return "common.registration.email.already.exists";
  }
  if (detail.includes("phoneNumber")) return "common.phonenumber.invalid";
  return getFailureKind(error) === "offline"
    ? "common.network.error.message"
    : "common.message.error.occurred";
}
