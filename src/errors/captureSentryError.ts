import { crashReporter } from "@/platform/crash-reporter";

/**
 * Reports a failure; `context` says what was being done. Hand over the thrown value itself: the filter reads the
 * request and its answer from it, and drops what is no fault.
 */
export function captureSentryError(error: unknown, context = "Unhandled error"): void {
  crashReporter.captureException(error, { tags: { context } });
}
