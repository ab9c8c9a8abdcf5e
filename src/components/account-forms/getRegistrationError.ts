import { describeFailure } from "@/errors/describeFailure";
import { getErrorDetail } from "@/errors/httpFailures";
import type { MessageId } from "@/i18n/messages/en";

/** Why somebody couldn't be registered, with an account or as a guest. */
export function getRegistrationError(error: unknown): string {
  const reason = getReason(getErrorDetail(error));
  return describeFailure(error, { refused: reason, server: reason }).brief;
}

function getReason(detail = ""): MessageId | undefined {
  if (detail.includes("api.user_account.email_address.already_exists")) {
    return "common.registration.email.already.exists";
  }
  return detail.includes("phoneNumber") ? "common.phonenumber.invalid" : undefined;
}
