import type { ExpoConfig } from "expo/config";
import { withAppDelegate } from "expo/config-plugins";

import { insertBefore } from "./insertBefore";

/** How the addresses begin that banks and wallets get from the checkout vendor's kit, or from us for it. */
export const VENDOR_ADDRESSES = ["zelmor://adyen", "adyencheckout://"];

const IMPORTS = "import React\n";
/** The vendor's own plugin changes nothing where it finds this line. */
const IMPORT = "import Adyen\n";

const HANDING_ON = "    return super.application(app, open: url, options: options)";
const CHANGE = `    // The checkout vendor's kit takes the next address that it is told for the answer of a bank's page, also long after
    // the guest has closed that: it is told its own alone. The app hears of these, too: its guest may have left the checkout.
    let address = url.absoluteString.lowercased()
    if ${VENDOR_ADDRESSES.map((start) => `address.hasPrefix("${start}")`).join(" || ")} {
      RedirectComponent.applicationDidOpen(from: url)
    }
`;

/**
 * On iPhones, the checkout vendor's kit hears of the way back from a bank, and of no other link. Stands behind the vendor's
 * own plugin, which tells it of every link and the app of none that it takes: the last plugin's change is made first.
 */
export default function withPaymentReturns(config: ExpoConfig): ExpoConfig {
  return withAppDelegate(config, (ios) => {
    const contents = insertBefore(IMPORTS, IMPORT, ios.modResults.contents);
    ios.modResults.contents = insertBefore(HANDING_ON, CHANGE, contents);
    return ios;
  });
}
