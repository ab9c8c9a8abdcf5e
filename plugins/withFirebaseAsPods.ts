import type { ExpoConfig } from "expo/config";
import { withPodfile } from "expo/config-plugins";

const SETTING = "$RNFirebaseDisableSPM = true\n";

/** Firebase's own choice, Swift packages, can't be linked into static frameworks: `pod install` would refuse. */
export default function withFirebaseAsPods(config: ExpoConfig): ExpoConfig {
  return withPodfile(config, (podfile) => {
    const { modResults } = podfile;
    if (!modResults.contents.includes(SETTING)) modResults.contents = SETTING + modResults.contents;
    return podfile;
  });
}
