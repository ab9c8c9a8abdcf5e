import { isHttpFailure } from "@/api/clients";
import { getFailureKind } from "@/errors/getFailureKind";
import type { MessageId } from "@/i18n/messages/en";

/** Why a new password wasn't taken: in the server's own words where it has some, as for a wrong old one. */
export function getPasswordRefusal(error: unknown): { text: string } | { id: MessageId } {
  // The rules of passwords would explain nothing.
  if (getFailureKind(error) === "offline") return { id: "common.network.error.message" };
  if (isHttpFailure(error) && error.response?.status === 400) {
    const { message } = (error.response.data ?? {}) as { message?: unknown };
    if (typeof message === "string" && message) return { text: message };
  }
  return { id: "common.form.register.password.rules.message" };
}
