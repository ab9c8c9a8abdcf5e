import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import type { ColorToken } from "@/design-system/theme/tokens";
import { StatusBarGround } from "@/design-system/window/StatusBarGround";

import { totalTabBarHeight } from "./tabBarHeight";

interface TabScreenContainerProps {
  /** Of the page, behind the clock and the battery. None for a page that sees to it itself. */
  ground?: ColorToken | null;
  children: ReactNode;
}

/** Keeps a tab's content clear of the bars that are drawn over it: the tabs, and the system's at the top. */
export function TabScreenContainer({ ground = "pureCloud", children }: TabScreenContainerProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={{ flex: 1, paddingBottom: totalTabBarHeight(bottom) }}>
      {children}
      {ground && <StatusBarGround color={ground} />}
    </View>
  );
}
