import { isHttpFailure } from "@/api/clients";
import { getErrorDetail } from "@/errors/httpFailures";
import { intlShape } from "@/i18n/intl";

import { PaymentRefusal, PaymentUnclear } from "./record/PaymentRefusal";

/** The server's reason where the catalogue knows it, else that the payment failed. */
export function getFailureText(failure: unknown): string | undefined {
  if (failure === undefined) return undefined;
  if (failure instanceof PaymentUnclear) return intlShape.formatMessage({ id: "tunnel.payment.unclear" });
  const id = failure instanceof PaymentRefusal ? failure.reason : getReason(failure);
  const text = id && intlShape.formatMessage({ id });
  // An id that no catalogue holds comes back as it is.
  if (text && text !== id) return text;
  return intlShape.formatMessage({ id: "error.payment.declined.processing_error" });
}

function getReason(failure: unknown): string | undefined {
  if (!isHttpFailure(failure)) return undefined;
  const { message } = (failure.response?.data ?? {}) as { message?: unknown };
  return typeof message === "string" ? message : getErrorDetail(failure);
}
