import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { totalTabBarHeight } from "./tabBarHeight";

/** Keeps a tab's content clear of the bar, which is drawn over it. */
export function TabScreenContainer({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return <View style={{ flex: 1, paddingBottom: totalTabBarHeight(bottom) }}>{children}</View>;
}
