import { useId, type ReactNode } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";
import Svg, { RadialGradient, Rect, Stop } from "react-native-svg";

import { SvgDefs } from "@/design-system/icons/SvgDefs";
import { useTheme } from "@/design-system/theme/DSThemeProvider";
import type { RadiusToken } from "@/design-system/theme/tokens";

export interface DSGradientProps extends ViewProps {
  /** Colour values, not tokens. */
  centerColor: string;
  borderColor: string;
  radius?: RadiusToken;
  children?: ReactNode;
}

/** A radial gradient stretched to the shape of its box, behind its children. */
export function DSGradient({
  centerColor,
  borderColor,
  radius,
  style,
  children,
  ...viewProps
}: DSGradientProps) {
  const theme = useTheme();
  const isFlat = centerColor === borderColor;
  return (
    <View
      {...viewProps}
      style={[
        styles.container,
        { backgroundColor: borderColor },
        radius && { borderRadius: theme.radius[radius] },
        style,
      ]}
    >
      {!isFlat && <RadialFill centerColor={centerColor} borderColor={borderColor} />}
      {children != null && <View>{children}</View>}
    </View>
  );
}

function RadialFill({ centerColor, borderColor }: { centerColor: string; borderColor: string }) {
  // In a browser every drawing of the page shares one space of ids.
  const id = `radial${useId().replace(/\W/g, "")}`;
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none" aria-hidden>
      <Svg width="100%" height="100%">
        <SvgDefs>
          <RadialGradient id={id} cx="50%" cy="50%" r="50%" fx="50%" fy="50%">
            <Stop offset="0" stopColor={centerColor} />
            <Stop offset="1" stopColor={borderColor} />
          </RadialGradient>
        </SvgDefs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, width: "100%", overflow: "hidden", alignItems: "center", justifyContent: "center" },
});
