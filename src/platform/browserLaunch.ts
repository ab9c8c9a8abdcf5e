import type { AttributionLink } from "./attribution/types";
import type { PushNotification } from "./engagement/types";

interface BrowserLaunch {
  /** Stands in for the page's own address, as "zelmor://hotels/…" with the page at "/hotels/…". */
  address?: string;
  notification?: PushNotification;
  attributionLink?: AttributionLink;
}

/** How the app was launched, as a journey or a developer sets it at `window.__launch` before the page loads. */
export const browserLaunch: BrowserLaunch = (globalThis as { __launch?: BrowserLaunch }).__launch ?? {};
