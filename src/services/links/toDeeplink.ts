import type { Deeplink } from "@/stores/useDeeplinkStore";

import { extractParamsFromPath } from "./linkQuery";

const SCHEME_OR_WEB_HOST = /^(zelmor:\/\/|https?:\/\/[^/?#]*)/i;
const LANGUAGE = /^(zelmor:\/\/\/*|https?:\/\/[^/?#]*\/+)[a-z]{2}-[a-z]{2}(\/+|$|(?=[?#]))/i;

/** The brand's web site says first in which language it is: "https://…/fr-FR/hotels/…". The app has its own. */
export const dropLanguage = (link: string): string => link.replace(LANGUAGE, "$1");

/** The record of a link on the app's scheme or on a web address of the brand. */
export const toDeeplink = (link: string): Pick<Deeplink, "path" | "params"> => ({
  path: dropLanguage(link)
    .replace(SCHEME_OR_WEB_HOST, "")
    .replace(/[?#].*$/s, "")
    .replace(/^\/+|\/+$/g, ""),
  params: extractParamsFromPath(link),
});
