import type { ExpoConfig } from "expo/config";
import { withEntitlementsPlist } from "expo/config-plugins";

interface Props {
  /** Whether the build is signed for a store or its testers; Apple's other service is for developers' own phones. */
  isForStore: boolean;
}

/**
 * By which of Apple's two services an iPhone gets its notifications. `expo-widgets` always writes "development", so
 * this one stands before it in the list of plugins: the first one's change is made last.
 */
export default function withPushService(config: ExpoConfig, { isForStore }: Props): ExpoConfig {
  return withEntitlementsPlist(config, (ios) => {
    ios.modResults["aps-environment"] = isForStore ? "production" : "development";
    return ios;
  });
}
