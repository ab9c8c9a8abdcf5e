/** What the attribution service's answer to a link means for the app. */
import type { AttributionLink } from "@/platform/attribution/types";
import { isAttributionHost } from "@/services/links/linkHosts";
import { readQueryFields } from "@/services/links/linkQuery";
import { isPaymentReturn } from "@/services/links/paymentReturn";
import { toDeeplink } from "@/services/links/toDeeplink";
import type { Deeplink } from "@/stores/useDeeplinkStore";

type Flags = Pick<Deeplink, "isDeferred" | "needsRootNavigation">;

/** A value without "://" is no link. */
function toRecord(link: string, flags: Flags = {}): Deeplink | undefined {
  if (!link.includes("://")) return undefined;
  return {
    ...toDeeplink(link),
    isDeferred: false,
    needsRootNavigation: false,
    ...flags,
  };
}

/** A click-tracking link names its target only in the address to which it leads. */
async function getDeepLinkFromRedirect(link: string): Promise<string | undefined> {
  try {
    const { url } = await fetch(link);
    return readQueryFields(url).find(([name]) => name === "deep_link_value")?.[1] ?? undefined;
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

  if (isAttributionHost(host)) {
    const target = value || (link && (await getDeepLinkFromRedirect(link)));
    const record = target && toRecord(target);
    if (record) return record;
  }
  if (isDeferred && value) return toRecord(value, { isDeferred: true });
  if (scheme !== "zelmor" || !link) return undefined;
  // The app was opened without a path: the target stands beside the link.
  return toDeeplink(link).path
    ? toRecord(link)
    : value
      ? toRecord(value, { needsRootNavigation: true })
      : undefined;
}
