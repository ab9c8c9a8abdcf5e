import type { ExpoConfig } from "expo/config";
import { withMainActivity } from "expo/config-plugins";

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
    const { modResults } = android;
    if (modResults.contents.includes(CHANGE)) return android;
    if (!modResults.contents.includes(CREATION)) throw new Error("MainActivity has another onCreate by now.");
    modResults.contents = modResults.contents.replace(CREATION, CHANGE + CREATION);
    return android;
  });
}
