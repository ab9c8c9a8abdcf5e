import { extractParamsFromPath } from "@/services/links/linkQuery";
import type { Deeplink } from "@/stores/useDeeplinkStore";

const WEB_ADDRESS = /^https?:\/\/([^/?#]+)([^?#]*)/i;
/** Under any top-level domain, with or without sub-domains. */
const BRAND_HOST = /(^|\.)zelmor\./;

/** What the app can show itself of an address: a page of the brand's web sites. Null for every other address. */
export function resolveZelmorUrl(url: string | undefined): Pick<Deeplink, "path" | "params"> | null {
  const [, givenHost = "", givenPath = ""] = WEB_ADDRESS.exec(url ?? "") ?? [];
  const host = givenHost.toLowerCase();
  const path = givenPath.replace(/^\/+|\/+$/g, "");
  const isAssistant = host.startsWith("ai.");
  if (!url || !BRAND_HOST.test(host) || isAssistant || path === "") return null;
  return { path, params: extractParamsFromPath(url) };
}
