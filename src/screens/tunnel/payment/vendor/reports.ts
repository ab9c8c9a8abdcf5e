/** What the crash reporter hears of the checkout vendor. */
import { isHttpFailure } from "@/api/clients";
import type { AdyenCheckoutResult } from "@/api/schemas/payments";
import { getZelmorErrorCode } from "@/errors/getZelmorErrorCode";
import { crashReporter } from "@/platform/crash-reporter";

/** A booking by its reference alone: whoever knows its id can open it. */
export interface AdyenErrorContext {
  bookingReference: string;
  paymentMethodType: string | null;
}

type Values = Record<string, string | undefined>;

const EXPECTED_ADYEN_CODES = /^(18000|18001|190(0[2-9]|[1-9]\d))$/;

/** Refusals that belong to the normal course of things. */
export const isExpectedAdyenOutcome = (code: string | undefined): boolean =>
  code !== undefined && EXPECTED_ADYEN_CODES.test(code);

const withValues = (values: Values): Record<string, string> =>
  Object.fromEntries(Object.entries(values).filter((entry): entry is [string, string] => !!entry[1]));

const describeBooking = ({ bookingReference, paymentMethodType }: AdyenErrorContext): Values => ({
  bookingReference,
  adyenPaymentMethod: paymentMethodType ?? undefined,
});

const textOf = (value: unknown): string | undefined =>
  value === undefined || value === null ? undefined : String(value);

/** The kit's own failures are records. */
function readSdkError(error: unknown) {
  if (typeof error !== "object" || error === null || error instanceof Error) return undefined;
  const { message, errorCode, description } = error as Record<string, unknown>;
  if (typeof message !== "string") return undefined;
  const code = textOf(errorCode);
  return {
    exception: Object.assign(new Error(message), { name: "AdyenSdkError" }),
    fingerprint: ["adyen-sdk", code ?? "none", message],
    extra: {
      adyenError: {
        message,
        ...(code !== undefined && { errorCode: code }),
        ...(typeof description === "string" && { description }),
      },
    },
  };
}

export function captureAdyenError(
  step: string,
  context: AdyenErrorContext,
  error: unknown,
  answer?: AdyenCheckoutResult,
): void {
  const refusal = getZelmorErrorCode(error)?.errorTag;
  const code = refusal?.additionalData.errorCode;
  const slug = refusal?.reason;
  const booking = describeBooking(context);
  if (isExpectedAdyenOutcome(code)) {
    crashReporter.addBreadcrumb({
      type: "info",
      category: "adyen.expected",
      level: "info",
      message: `${step} ${code} ${slug}`,
      data: withValues({ step, code, slug, reason: refusal?.additionalData.message, ...booking }),
    });
    return;
  }
  const given = answer ?? (isHttpFailure(error) ? error.response?.data : undefined);
  const { status, resultCode, refusalReason } = Object(given) as Record<string, unknown>;
  const sdkError = readSdkError(error);
  crashReporter.captureException(sdkError?.exception ?? error, {
    tags: withValues({
      adyenStep: step,
      ...booking,
      adyenResultStatus: textOf(status ?? resultCode),
      adyenRefusalReason: textOf(refusalReason),
      adyenErrorCode: textOf((Object(error) as Record<string, unknown>).errorCode),
      zelmorErrorCode: code,
      zelmorErrorSlug: slug,
    }),
    fingerprint: sdkError?.fingerprint,
    extra: sdkError?.extra,
  });
}

export function captureAdyenRedirectExit(
  step: string,
  context: AdyenErrorContext,
  { redirectLaunched, msSinceLastAdyenEvent }: { redirectLaunched: boolean; msSinceLastAdyenEvent?: number },
): void {
  crashReporter.captureMessage(`Adyen redirect ended without a result (${step})`, "info", {
    tags: withValues({
      adyenStep: step,
      ...describeBooking(context),
      adyenRedirectLaunched: String(redirectLaunched),
    }),
    fingerprint: ["adyen-redirect-exit", step],
    extra: msSinceLastAdyenEvent === undefined ? undefined : { msSinceLastAdyenEvent },
  });
}

export function captureSafetyNet(
  step: string,
  { bookingReference }: AdyenErrorContext,
  bookingMarking: string | undefined,
): void {
  crashReporter.captureMessage("Adyen safety net: booking confirmed despite payment error", "info", {
    tags: withValues({ adyenStep: step, bookingReference, bookingMarking }),
  });
}
