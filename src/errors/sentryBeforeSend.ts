/** Decides for every crash report whether it is dropped, left as a breadcrumb, or sent. */
import { isHttpFailure, type HttpFailure } from "@/api/clients";
import { crashReporter } from "@/platform/crash-reporter";
import type { CrashEvent, CrashEventHint } from "@/platform/crash-reporter/types";

import {
  getErrorDetail,
  getFirstBusinessError,
  isBlockedByEdge,
  isExpectedBusinessResponse,
  isNetworkUnavailable,
  isUserInputError,
  pickErrorEnvelope,
} from "./httpFailures";
import { maskText, maskValue } from "./maskPersonalData";
import { normalizePath } from "./normalizePath";
import { sentryBeforeBreadcrumb } from "./sentryBeforeBreadcrumb";

export function sentryBeforeSend(event: CrashEvent, hint?: CrashEventHint): CrashEvent | null {
  const error = hint?.originalException;
  if (isUserInputError(error) || isNetworkUnavailable(error)) return null;
  if (isHttpFailure(error)) {
    if (isExpectedBusinessResponse(error)) {
      leaveExpectedResponseBreadcrumb(error);
      return null;
    }
    if (isBlockedByEdge(error)) {
      leaveExpectedResponseBreadcrumb(error, "http.blocked");
      return null;
    }
  }
  enrichHttpEvent(event, error);
  const fingerprint = getHttpFingerprint(error);
  if (fingerprint) event.fingerprint = fingerprint;
  maskEvent(event);
  return event;
}

/** All failures of one method, endpoint and status form one issue. */
export function getHttpFingerprint(error: unknown): string[] | undefined {
  if (!isHttpFailure(error)) return undefined;
  const { method, path } = describeRequest(error);
  return ["http", method, path, statusText(error)];
}

/** Adds what is known of the failed request; of its headers and of the body of its answer, only the error members. */
export function enrichHttpEvent(event: CrashEvent, error: unknown): void {
  if (!isHttpFailure(error)) return;
  const method = error.config?.method?.toUpperCase();
  const url = error.config?.url;
  const body = pickErrorEnvelope(error.response?.data);
  event.tags = {
    ...event.tags,
    "http.status": statusText(error),
    "http.method": method,
    endpoint: normalizePath(url),
  };
  event.request = { ...event.request, url: url && maskText(url), method };
  event.contexts = {
    ...event.contexts,
    "Backend response": {
      status_code: error.response?.status,
      ...(body && { body: maskValue(body) }),
    },
  };
}

function leaveExpectedResponseBreadcrumb(failure: HttpFailure, category = "http.expected"): void {
  const { method, path } = describeRequest(failure);
  const status = failure.response?.status;
  const { code, slug } = getFirstBusinessError(failure.response?.data) ?? {};
  const detail = getErrorDetail(failure);
  crashReporter.addBreadcrumb({
    type: "http",
    category,
    level: "info",
    message: `${method} ${path} ${status}`,
    data: {
      status,
      method,
      endpoint: path,
      ...(code !== undefined && { code }),
      ...(slug !== undefined && { slug }),
      ...(detail !== undefined && { detail: maskText(detail) }),
    },
  });
}

function describeRequest({ config }: HttpFailure): { method: string; path: string } {
  return {
    method: config?.method?.toUpperCase() ?? "UNKNOWN",
    path: normalizePath(config?.url) || "unknown",
  };
}

function statusText({ response }: HttpFailure): string {
  return response ? String(response.status) : "no-response";
}

/** The phone's own part of the reporter adds breadcrumbs that never passed the other filter, so both clean them. */
function maskEvent(event: CrashEvent): void {
  if (event.message) event.message = maskText(event.message);
  for (const exception of event.exception?.values ?? []) {
    if (exception.value) exception.value = maskText(exception.value);
  }
  if (event.extra) event.extra = maskValue(event.extra) as Record<string, unknown>;
  if (event.breadcrumbs) event.breadcrumbs = event.breadcrumbs.map(sentryBeforeBreadcrumb);
}
