import { isHttpFailure } from "@/api/clients";

import { getZelmorErrorCode } from "./getZelmorErrorCode";
import { isAnsweredByEdge, isBlockedByEdge, isNetworkUnavailable } from "./httpFailures";

/** Refusals of this moment: too slow, too many requests. */
const PASSING_STATUSES: readonly number[] = [408, 429];

/**
 * Why something failed, as far as it matters to the guest:
 * - offline: no answer came; nothing was sent, or the answer was lost
 * - refused: the server understood and said no; asked again, it would say the same. A business code says so under any
 *   status, except one without a reason where something was only to be read
 * - server: anything else, a gateway's error for one, which may go better the next time
 *
 * What was to be done may have been done all the same, unless `isSureRefusal` says otherwise.
 */
export type FailureKind = "offline" | "refused" | "server";

export function getFailureKind(error: unknown): FailureKind {
  if (isNetworkUnavailable(error)) return "offline";
  const { response, config } = isHttpFailure(error) ? error : {};
  const status = response?.status ?? 500;
  const refusal = getZelmorErrorCode(error);
  if (refusal && (config?.method !== "get" || refusal.message !== "errors.tunnel.generic")) return "refused";
  const isRefusal = status < 500 && !PASSING_STATUSES.includes(status) && !isBlockedByEdge(error);
  return isRefusal ? "refused" : "server";
}

/**
 * The server's own no to something that was to be done: nothing was changed, and nothing will be. One in trouble isn't
 * believed about that, whatever its code says, and neither is a gateway that doesn't find its way: the guest might pay or book
 * a second time.
 */
export const isSureRefusal = (error: unknown): boolean =>
  getFailureKind(error) === "refused" &&
  isHttpFailure(error) &&
  (error.response?.status ?? 500) < 500 &&
  !isAnsweredByEdge(error);
