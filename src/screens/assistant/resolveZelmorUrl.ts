import { toDeeplink } from "@/services/links/toDeeplink";
import type { Deeplink } from "@/stores/useDeeplinkStore";

const WEB_HOST = /^https?:\/\/([^/?#]+)/i;
/** Under any top-level domain, with or without sub-domains. */
const BRAND_HOST = /(^|\.)zelmor\./;

/** The link in an address of the brand's web sites. Null for their home page and for every other address. */
export function resolveZelmorUrl(url: string | undefined): Pick<Deeplink, "path" | "params"> | null {
  const host = WEB_HOST.exec(url ?? "")?.[1]?.toLowerCase() ?? "";
  const isAssistant = host.startsWith("ai.");
  if (!url || !BRAND_HOST.test(host) || isAssistant) return null;
  const link = toDeeplink(url);
  return link.path === "" ? null : link;
}
