/** The web pages that the app shows under its own header. */
import { settings } from "@/settings";

import { isBrandHost } from "./linkHosts";

/** On the brand's own web sites, and encrypted; for developers also on the local back end, which stands in for them. */
export function isOwnWebPage(address: string): boolean {
  try {
    const { protocol, host, origin } = new URL(address);
    const main = new URL(settings.webHost);
    if (origin === main.origin) return true;
    return protocol === "https:" && isBrandHost(host);
  } catch {
    return false;
  }
}
