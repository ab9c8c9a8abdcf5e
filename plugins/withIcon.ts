import type { ExpoConfig } from "expo/config";
import { AndroidConfig, withAndroidManifest, withMainActivity } from "expo/config-plugins";

import { insertBefore } from "./insertBefore";

const BACK = "      if (Build.VERSION.SDK_INT <= Build.VERSION_CODES.R) {";
const BACK_CHANGE = `      // Android 12 and later leave an app open only where its icon has opened this very activity.
      if (moveTaskToBack(false)) return
`;

const ICON_ACTIVITY = `
/**
 * Behind the app's icon. There can be one MainActivity only: each time the icon opened it, whatever lay over it would end, as
 * a card form whose guest approves the payment in their bank's app.
 */
class IconActivity : android.app.Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    // Otherwise the app is there already, and in sight as soon as this one has gone.
    if (isTaskRoot) startActivity(android.content.Intent(intent).setClass(this, MainActivity::class.java))
    finish()
  }
}
`;

const CATEGORY = "android.intent.category";

/** On Android, who comes back to the app by its icon finds it as they left it, with the card form or the bank's page. */
export default function withIcon(config: ExpoConfig): ExpoConfig {
  const withActivity = withMainActivity(config, (android) => {
    const contents = insertBefore(BACK, BACK_CHANGE, android.modResults.contents);
    android.modResults.contents = contents.includes(ICON_ACTIVITY) ? contents : contents + ICON_ACTIVITY;
    return android;
  });
  return withAndroidManifest(withActivity, (android) => {
    const main = AndroidConfig.Manifest.getMainActivityOrThrow(android.modResults);
    const categories = (main["intent-filter"] ?? []).flatMap(({ category = [] }) => category);
    const launcher = categories.find(({ $ }) => $["android:name"] === `${CATEGORY}.LAUNCHER`);
    // It has been replaced before.
    if (!launcher) return android;
    // By this one notifications find the activity that takes what they carry (`getLaunchIntentForPackage`).
    launcher.$["android:name"] = `${CATEGORY}.INFO`;
    const { "android:theme": theme, "android:screenOrientation": orientation } = main.$;
    const icon = {
      "android:name": ".IconActivity",
      "android:exported": "true" as const,
      // With another look, the splash screen would be drawn twice.
      "android:theme": theme,
      "android:screenOrientation": orientation,
    };
    const filter = {
      action: [{ $: { "android:name": "android.intent.action.MAIN" } }],
      category: [{ $: { "android:name": `${CATEGORY}.LAUNCHER` } }],
    };
    AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults).activity?.push({
      $: icon,
      "intent-filter": [filter],
    });
    return android;
  });
}
