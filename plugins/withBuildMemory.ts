import type { ExpoConfig } from "expo/config";
import { withGradleProperties } from "expo/config-plugins";

const KEY = "org.gradle.jvmargs";

/** Android's release build checks every kit's native code in one process, for which the template's 512 MB are too few. */
export default function withBuildMemory(config: ExpoConfig): ExpoConfig {
  return withGradleProperties(config, (android) => {
    android.modResults = [
      ...android.modResults.filter((entry) => entry.type !== "property" || entry.key !== KEY),
      { type: "property", key: KEY, value: "-Xmx4096m -XX:MaxMetaspaceSize=1024m" },
    ];
    return android;
  });
}
