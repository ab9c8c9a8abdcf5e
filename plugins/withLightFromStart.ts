import type { ExpoConfig } from "expo/config";
import { withMainApplication } from "expo/config-plugins";

import { insertBefore } from "./insertBefore";

const CREATION = "    super.onCreate()\n";
const CHANGE = `    // Before the first window: React Native colours the system's buttons for the phone's dark mode as it opens, and
    // expo-system-ui makes the app light only after that.
    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
      androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO
    )
`;

/** On Android, the app is light from the start, also where the phone isn't. */
export default function withLightFromStart(config: ExpoConfig): ExpoConfig {
  return withMainApplication(config, (android) => {
    android.modResults.contents = insertBefore(CREATION, CHANGE, android.modResults.contents);
    return android;
  });
}
