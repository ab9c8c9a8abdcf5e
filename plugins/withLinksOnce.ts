import type { ExpoConfig } from "expo/config";
import { withMainActivity } from "expo/config-plugins";

import { insertBefore } from "./insertBefore";

const CREATION = "    super.onCreate(";
const CHANGE = `    // Made anew by the system, or taken from the recent apps, the activity is handed what first opened it: a link or a
    // notification that has led to its screen long ago.
    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) {
      intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    }
`;

/** On Android, what opens the app does so once. */
export default function withLinksOnce(config: ExpoConfig): ExpoConfig {
  return withMainActivity(config, (android) => {
    android.modResults.contents = insertBefore(CREATION, CHANGE, android.modResults.contents);
    return android;
  });
}
