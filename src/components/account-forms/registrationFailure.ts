import { isHttpFailure } from "@/api/clients";
import { getErrorDetail } from "@/errors/httpFailures";
import type { MessageId } from "@/i18n/messages/en";

/** What a guest is told when an account, or a customer without one, can't be created. */
export function getRegistrationFailure(error: unknown): MessageId {
  const detail = (isHttpFailure(error) && getErrorDetail(error)) || "";
  if (detail.includes("api.user_account.email_address.already_exists")) {
    return "common.registration.email.already.exists";
  }
  return detail.includes("phoneNumber") ? "common.phonenumber.invalid" : "common.message.error.occurred";
}
