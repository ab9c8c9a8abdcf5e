import { isHttpFailure } from "@/api/clients";
import { describeFailure } from "@/errors/describeFailure";
import { getErrorDetail } from "@/errors/httpFailures";

/** What was sent is refused, rather than whoever sent it. */
const isOfInput = (error: unknown) =>
  isHttpFailure(error) && [400, 422].includes(error.response?.status ?? 0);

/** Why a new password wasn't taken, in the server's own words: for a wrong old one, it has some. */
export function getPasswordRefusal(error: unknown): string | undefined {
  if (!isHttpFailure(error) || !isOfInput(error)) return undefined;
  const { message } = (error.response?.data ?? {}) as { message?: unknown };
  return typeof message === "string" && message ? message : undefined;
}

/** What the guest is told: the rules of passwords only where the password itself was refused. */
export function describePasswordFailure(error: unknown): string {
  // The phone number goes along with every change.
  const isOfPassword = isOfInput(error) && !getErrorDetail(error)?.includes("phoneNumber");
  const rules = isOfPassword ? "common.form.register.password.rules.message" : undefined;
  return describeFailure(error, { refused: getPasswordRefusal(error) ?? rules }).brief;
}
