import { isHttpFailure } from "@/api/clients";

/**
 * The server no longer knows the signed-in guest. A refusal that says why (a wrong password) is its caller's business,
 * and one of an earlier session's token says nothing about this one.
 */
export function isTokenRefused(failure: unknown, tokenBase64: string | undefined): boolean {
  if (!tokenBase64 || !isHttpFailure(failure) || failure.response?.status !== 401) return false;
  const { detail, message } = (failure.response.data ?? {}) as { detail?: unknown; message?: unknown };
  const headers = failure.config?.headers as Record<string, unknown> | undefined;
  return !detail && !message && headers?.Authorization === `Basic ${tokenBase64}`;
}
