/** What the attribution service's answer to a link means for the app. */
import { fetchInTime } from "@/api/fetchInTime";
import type { AttributionLink } from "@/platform/attribution/types";
import { isAppRoute } from "@/services/links/appRoutes";
import { hasWebPageRule } from "@/services/links/findLinkTarget";
import { isAttributionHost, isBrandHost, isBrandPage } from "@/services/links/linkHosts";
import { isPaymentReturn } from "@/services/links/paymentReturn";
import { toDeeplink } from "@/services/links/toDeeplink";
import type { Deeplink } from "@/stores/useDeeplinkStore";

type Flags = Pick<Deeplink, "isDeferred" | "needsRootNavigation">;

/** A value without "://" is no link. The brand's pages for which the app has no screen open in a browser. */
function toRecord(link: string, flags: Flags = {}): Deeplink | undefined {
  if (!link.includes("://")) return undefined;
  const target = toDeeplink(link);
  const isPage = isBrandPage(link) && !isAppRoute(target.path) && !hasWebPageRule(target);
  return {
    ...target,
    isDeferred: false,
    needsRootNavigation: false,
    ...flags,
    ...(isPage && { page: link }),
  };
}

/** Later, the guest has long gone on to something else. */
const MOST_WAITING_MS = 10_000;

/**
 * Where a click-tracking link leads: to the target that the address behind it names, else to that address itself, which
 * may be a page that only a browser can show.
 */
async function followRedirect(link: string): Promise<Deeplink | undefined> {
  try {
    const url = await fetchInTime(link, MOST_WAITING_MS, (answer) => answer.url);
    const { host, searchParams } = new URL(url);
    const target = toRecord(searchParams.get("deep_link_value") ?? "");
    if (target) return target;
    // Opened outside, a link of the service's own would only come back.
    if (isAttributionHost(host)) return undefined;
    const record = toRecord(url);
    return record && isBrandHost(host) && hasWebPageRule(record) ? record : { ...toDeeplink(url), page: url };
  } catch {
    return undefined;
  }
}

export async function toLinkRecord({
  status,
  isDeferred,
  data,
}: AttributionLink): Promise<Deeplink | undefined> {
  const { link, host, scheme, deep_link_value: value } = data;
  if (status !== "FOUND" || (link && isPaymentReturn(link))) return undefined;

  // On iPhones the service says of its short links only where they lead.
  const isResolved = !link && !host && !scheme && !isDeferred;
  if (isResolved || isAttributionHost(host)) {
    const record = value ? toRecord(value) : link ? await followRedirect(link) : undefined;
    // A new guest is shown the app, and not out of it.
    if (record && !(isDeferred && record.page)) return record;
  }
  if (isDeferred && value) {
    const record = toRecord(value, { isDeferred: true });
    return record?.page ? undefined : record;
  }
  if (scheme !== "zelmor" || !link) return undefined;
  // The app was opened without a path: the target stands beside the link.
  return toDeeplink(link).path
    ? toRecord(link)
    : value
      ? toRecord(value, { needsRootNavigation: true })
      : undefined;
}
