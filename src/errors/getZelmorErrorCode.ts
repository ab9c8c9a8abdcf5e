import { isHttpFailure } from "@/api/clients";
import { TUNNEL_ERROR_MESSAGE_IDS } from "@/constants/refusalCodes";
import type { MessageId } from "@/i18n/messages/en";

import { getFirstBusinessError } from "./httpFailures";

export interface ZelmorErrorCode {
  /** What the "error" event says. */
  errorTag: {
    name: "error";
    context: "tunnel";
    status_code: number;
    reason: string | undefined;
    additionalData: { errorCode: string; message: string | undefined };
  };
  /** What the guest is told. */
  message: MessageId;
}

/** Why the API refused a booking operation; nothing when the failure carries no business code. */
export function getZelmorErrorCode(error: unknown): ZelmorErrorCode | undefined {
  if (!isHttpFailure(error) || !error.response) return undefined;
  const refusal = getFirstBusinessError(error.response.data);
  if (!refusal?.code) return undefined;
  const { code, slug, message } = refusal;
  return {
    errorTag: {
      name: "error",
      context: "tunnel",
      status_code: error.response.status,
      reason: slug,
      additionalData: { errorCode: code, message },
    },
    message:
      (Object.hasOwn(TUNNEL_ERROR_MESSAGE_IDS, code) && TUNNEL_ERROR_MESSAGE_IDS[code]) ||
      "errors.tunnel.generic",
  };
}
