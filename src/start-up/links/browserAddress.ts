/**
 * Phones hand every incoming address to the router's hook. The browser's router has none, so the page does it: it stands
 * for the brand's web site, and its address for a link to it. An address that reaches the open app comes from a
 * developer's console: `dispatchEvent(new CustomEvent("app-link", { detail: "zelmor://hotels/…" }))`
 */
import { router, type Href } from "expo-router";

import { browserLaunch } from "@/platform/browserLaunch";
import { dropObjectNames } from "@/services/links/linkQuery";
import { dropLanguage } from "@/services/links/toDeeplink";
import { settings } from "@/settings";

import { redirectSystemPath } from "./redirectSystemPath";

// The router has read the page's address before anybody could mend it: the page starts again.
const address = dropLanguage(dropObjectNames(window.location.href));
if (address !== window.location.href) window.location.replace(address);

function pageAddress(): string {
  const [brandHost] = settings.linkHosts.split(",");
  return `https://${brandHost}${window.location.pathname}${window.location.search}`;
}

async function openAddress(address: string): Promise<void> {
  const path = await redirectSystemPath({ path: address, initial: false });
  if (path) router.navigate(`/${path.replace(/^[a-z]+:\/\//, "").replace(/^\/+/, "")}` as Href);
}

void redirectSystemPath({ path: browserLaunch.address ?? pageAddress(), initial: true });
window.addEventListener("app-link", (event) => void openAddress((event as CustomEvent<string>).detail));
