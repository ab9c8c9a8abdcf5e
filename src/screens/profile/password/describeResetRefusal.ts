import { isHttpFailure } from "@/api/clients";
import type { ApiErrorBody } from "@/api/schemas/apiError";
import { intlShape } from "@/i18n/intl";
import { formatServerText } from "@/i18n/serverTexts";

const asText = (value: unknown) => (typeof value === "string" ? value : undefined);

/**
 * Why the server took no new password: finished texts, in its own words where it has some.
 * @param mayHaveServed an earlier answer was lost, and the link with it if that password was saved
 */
export function describeResetRefusal(
  error: unknown,
  mayHaveServed: boolean,
): { title: string; message?: string } {
  const { status, data } = (isHttpFailure(error) && error.response) || {};
  const { detail, message, violations } = (data ?? {}) as Partial<Record<keyof ApiErrorBody, unknown>>;
  const say = (id: string) => intlShape.formatMessage({ id });
  // Its form alone was looked at.
  if (Array.isArray(violations) && violations.length > 0)
    return { title: say("common.form.register.password.rules.message") };
  // "Not found" is the link, whatever else is said of it.
  const reason = status === 404 ? "" : formatServerText(intlShape, asText(detail) || asText(message));
  if (mayHaveServed) return { title: say("common.password.reset.served"), message: reason || undefined };
  return { title: reason || say("common.form.error.password.invalid") };
}
