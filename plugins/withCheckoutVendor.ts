import type { ExpoConfig } from "expo/config";
import { withAppDelegate, withMainActivity, withMainApplication, withPlugins } from "expo/config-plugins";

import { insertBefore } from "./insertBefore";

/** How the addresses begin that banks and wallets get from us for the checkout vendor's kit, or from the kit itself. */
const OURS = "zelmor://adyen";
export const VENDOR_ADDRESSES = [OURS, "adyencheckout://"];

const ANDROID_CALL = "    AdyenCheckout.handleIntent(intent)\n";
/** Ends with the indentation that the call gets by it. */
const ANDROID_CHANGE = `    // The checkout vendor's kit takes every address for the answer of a bank's page, and ends the payment whose page is
    // open when it is none: it is told its own alone. The other kind leads to the vendor's card form without us.
    if (intent.dataString.orEmpty().startsWith("${OURS}", ignoreCase = true))
  `;

const ANDROID_CREATION = "    super.onCreate()\n";
const ANDROID_WATCH = `    // Where the system has ended the app behind the checkout vendor's card form, it brings back that form alone, which breaks
    // down at its next step. The app comes in its place, and finds out what became of the payment.
    registerActivityLifecycleCallbacks(object : Application.ActivityLifecycleCallbacks {
      override fun onActivityCreated(activity: android.app.Activity, savedInstanceState: android.os.Bundle?) {
        if (!activity.javaClass.name.startsWith("com.adyen.") || reactHost.currentReactContext != null) return
        // With the address by which a bank has led back, if that has opened the form.
        val app = android.content.Intent(activity, MainActivity::class.java)
        activity.startActivity(app.setAction(activity.intent.action).setData(activity.intent.data))
        activity.finish()
      }
      override fun onActivityStarted(activity: android.app.Activity) = Unit
      override fun onActivityResumed(activity: android.app.Activity) = Unit
      override fun onActivityPaused(activity: android.app.Activity) = Unit
      override fun onActivityStopped(activity: android.app.Activity) = Unit
      override fun onActivitySaveInstanceState(activity: android.app.Activity, outState: android.os.Bundle) = Unit
      override fun onActivityDestroyed(activity: android.app.Activity) = Unit
    })
`;

const IOS_IMPORTS = "import React\n";
/** The vendor's own plugin changes nothing where it finds this line. */
const IOS_IMPORT = "import Adyen\n";

const IOS_HANDING_ON = "    return super.application(app, open: url, options: options)";
const IOS_CHANGE = `    // The checkout vendor's kit takes the next address that it is told for the answer of a bank's page, also long after
    // the guest has closed that: it is told its own alone. The app hears of these, too: its guest may have left the checkout.
    let address = url.absoluteString.lowercased()
    if ${VENDOR_ADDRESSES.map((start) => `address.hasPrefix("${start}")`).join(" || ")} {
      RedirectComponent.applicationDidOpen(from: url)
    }
`;

/**
 * The checkout vendor's own plugin, but its kit hears of the way back from a bank, and of no other link. The last plugin's
 * change is made first: on iPhones ours takes the place of the vendor's, which tells the kit of every link and the app of none
 * that it takes; on Android ours mends what the vendor's has written.
 */
export default function withCheckoutVendor(config: ExpoConfig, props: object): ExpoConfig {
  const withAndroid = withMainActivity(config, (android) => {
    android.modResults.contents = insertBefore(ANDROID_CALL, ANDROID_CHANGE, android.modResults.contents);
    return android;
  });
  const withWatch = withMainApplication(withAndroid, (android) => {
    const { modResults } = android;
    modResults.contents = insertBefore(ANDROID_CREATION, ANDROID_WATCH, modResults.contents);
    return android;
  });
  const withVendor = withPlugins(withWatch, [["@adyen/react-native", props]]);
  return withAppDelegate(withVendor, (ios) => {
    const contents = insertBefore(IOS_IMPORTS, IOS_IMPORT, ios.modResults.contents);
    ios.modResults.contents = insertBefore(IOS_HANDING_ON, IOS_CHANGE, contents);
    return ios;
  });
}
