import { useSafeAreaInsets } from "react-native-safe-area-context";

import { colors } from "@/design-system/theme/tokens";

/** For a stack whose screens end above the device's bottom edge. */
export function useSafeContentStyle() {
  return { backgroundColor: colors.pureCloud, paddingBottom: useSafeAreaInsets().bottom };
}
