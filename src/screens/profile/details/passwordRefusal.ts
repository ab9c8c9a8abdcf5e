import { isHttpFailure } from "@/api/clients";

/** Why a new password wasn't taken, in the server's own words: for a wrong old one, it has some. */
export function getPasswordRefusal(error: unknown): string | undefined {
  if (!isHttpFailure(error) || error.response?.status !== 400) return undefined;
  const { message } = (error.response.data ?? {}) as { message?: unknown };
  return typeof message === "string" && message ? message : undefined;
}
