import type { ReactNode } from "react";
import { View } from "react-native";

import { Gradient } from "@/design-system/display/Gradient";
import { radius } from "@/design-system/theme/tokens";

const DAYPASS_BORDER_WIDTH = 1;

interface DaypassGradientBorderProps {
  isDaypass: boolean;
  testID: string;
  children: ReactNode;
}

/** Tells day passes from rooms. */
export function DaypassGradientBorder({ isDaypass, testID, children }: DaypassGradientBorderProps) {
  if (!isDaypass) return children;
  return (
    <View testID={testID}>
      <Gradient variant="daypass" style={{ padding: DAYPASS_BORDER_WIDTH, borderRadius: radius.sm }}>
        {children}
      </Gradient>
    </View>
  );
}
