import type { Deeplink } from "@/stores/useDeeplinkStore";

import { extractParamsFromPath } from "./linkQuery";

const SCHEME_OR_WEB_HOST = /^(zelmor:\/\/|https?:\/\/[^/?#]*)/i;

/** The record of a link on the app's scheme or on a web address of the brand. */
export const toDeeplink = (link: string): Pick<Deeplink, "path" | "params"> => ({
  path: link
    .replace(SCHEME_OR_WEB_HOST, "")
    .replace(/[?#].*$/s, "")
    .replace(/^\/+|\/+$/g, ""),
  params: extractParamsFromPath(link),
});
