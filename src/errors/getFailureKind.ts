import { isHttpFailure } from "@/api/clients";

import { isBlockedByEdge, isNetworkUnavailable } from "./httpFailures";

/** Refusals of this moment: too slow, too many requests. */
const PASSING_STATUSES: readonly number[] = [408, 429];

/**
 * Why something failed, as far as it matters to the guest:
 * - offline: no answer came
 * - refused: the server understood and said no; asked again, it would say the same
 * - server: anything else, which may go better the next time
 */
export function getFailureKind(error: unknown): "offline" | "refused" | "server" {
  if (isNetworkUnavailable(error)) return "offline";
  const status = isHttpFailure(error) ? error.response!.status : 500;
  const isRefusal = status < 500 && !PASSING_STATUSES.includes(status) && !isBlockedByEdge(error);
  return isRefusal ? "refused" : "server";
}
