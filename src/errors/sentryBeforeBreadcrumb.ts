import type { Breadcrumb } from "@/platform/crash-reporter/types";

import { maskValue } from "./maskPersonalData";

/**
 * Cleans a breadcrumb before it joins the trail. The reporter records requests and console lines by itself: requests
 * with their whole address, console lines with the objects written, among them failed requests with their headers.
 */
export function sentryBeforeBreadcrumb(breadcrumb: Breadcrumb): Breadcrumb {
  const {
    arguments: _written,
    "http.query": _query,
    "http.fragment": _fragment,
    ...data
  } = breadcrumb.data ?? {};
  if (typeof data.url === "string") data.url = data.url.replace(/[?#].*$/s, "");
  return {
    ...breadcrumb,
    ...(breadcrumb.message !== undefined && { message: maskValue(breadcrumb.message) as string }),
    ...(breadcrumb.data && { data: maskValue(data) as Record<string, unknown> }),
  };
}
