/** Tells failures that are faults from those that belong to the normal course of things. */
import { isHttpFailure, type HttpFailure } from "@/api/clients";

import { normalizePath } from "./normalizePath";

/** Texts in `detail` that mean that the user's own input was refused. */
export const ERROR_USER_INPUT_FRAGMENTS = [
  "api.user_account.email_address.already_exists",
  "phoneNumber",
  "error.booking.too_much_booking_on_single_date",
  "error.booking.max_share_count_exceeded",
  "error.booking.invalidSmsValidationCode",
  "error.booking.no.availability.found",
  "already anonymized",
  "is already confirmed",
  "not in a status that can resent the confirmation email",
] as const;

/** Business codes that the API answers in the normal course of a booking. */
export const EXPECTED_BUSINESS_CODES: ReadonlySet<string> = new Set([
  "12003",
  "12004",
  "12005",
  "12006",
  "13004",
  "13005",
  "13007",
  "13008",
  "16002",
  "17003",
  "17004",
  "18003",
  "19001",
]);

/** 404 answers that mean "nothing found". */
export const EXPECTED_NOT_FOUND_RULES = [
  { endpoint: "/hotel/{id}/rate-plans", detail: "was not found" },
  { endpoint: "/search/hotels", detail: "No results found" },
  { endpoint: "/search/hotels/markers", detail: "No results found" },
] as const;

/** The only members of an error body that a report may hold. */
export const ERROR_ENVELOPE_FIELDS = ["detail", "message", "violations", "errors"] as const;

export interface BusinessError {
  code?: string;
  slug?: string;
  message?: string;
}

type AnsweredFailure = HttpFailure & { response: NonNullable<HttpFailure["response"]> };

function isAnswered(value: unknown): value is AnsweredFailure {
  return isHttpFailure(value) && value.response !== undefined;
}

const asRecord = (value: unknown): Record<string, unknown> =>
  typeof value === "object" && value !== null ? (value as Record<string, unknown>) : {};
const asText = (value: unknown): string | undefined => (typeof value === "string" ? value : undefined);

/** The `detail` text of a failure's body, if it has one. */
export function getErrorDetail(failure: unknown): string | undefined {
  return isHttpFailure(failure) ? asText(asRecord(failure.response?.data).detail) : undefined;
}

/** The first business error of an error body; its code always as text. */
export function getFirstBusinessError(body: unknown): BusinessError | undefined {
  const { errors } = asRecord(body);
  if (!Array.isArray(errors) || errors.length === 0) return undefined;
  const { code, slug, message } = asRecord(errors[0]);
  return {
    code: code === undefined || code === null ? undefined : String(code),
    slug: asText(slug),
    message: asText(message),
  };
}

/** The members of an error body that a report may hold; nothing when there is none. */
export function pickErrorEnvelope(body: unknown): Record<string, unknown> | undefined {
  if (Array.isArray(body)) return undefined;
  const record = asRecord(body);
  const fields = ERROR_ENVELOPE_FIELDS.filter((field) => field in record);
  return fields.length > 0 ? Object.fromEntries(fields.map((field) => [field, record[field]])) : undefined;
}

/** A wrong password, a refused form: nothing that a developer could mend. */
export function isUserInputError(error: unknown): boolean {
  if (!isAnswered(error)) return false;
  if (error.response.status === 401) return true;
  const detail = getErrorDetail(error);
  if (detail && ERROR_USER_INPUT_FRAGMENTS.some((fragment) => detail.includes(fragment))) return true;
  const { violations } = asRecord(error.response.data);
  return Array.isArray(violations) && violations.length > 0;
}

/** A known refusal of a booking, or a search that found nothing. */
export function isExpectedBusinessResponse(error: unknown): boolean {
  if (!isAnswered(error)) return false;
  const { status, data } = error.response;
  const code = getFirstBusinessError(data)?.code;
  if (status >= 400 && status <= 499 && code !== undefined && EXPECTED_BUSINESS_CODES.has(code)) return true;
  if (status !== 404) return false;
  const path = normalizePath(error.config?.url) ?? "";
  const detail = getErrorDetail(error) ?? "";
  return EXPECTED_NOT_FOUND_RULES.some(
    (rule) => path.endsWith(rule.endpoint) && detail.includes(rule.detail),
  );
}

/** No answer arrived. */
export function isNetworkUnavailable(error: unknown): boolean {
  return isHttpFailure(error) && error.response === undefined;
}

/** By a page of the network in front of the API, which says nothing of what the API knows or has done. */
export function isAnsweredByEdge(error: unknown): boolean {
  return isAnswered(error) && !!error.response.data && !pickErrorEnvelope(error.response.data);
}

/** Refused by the network in front of the API, which answers with a page or nothing in place of an error body. */
export function isBlockedByEdge(error: unknown): boolean {
  return isAnswered(error) && error.response.status === 403 && !pickErrorEnvelope(error.response.data);
}
