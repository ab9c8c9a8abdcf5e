import type { StyleProp, ViewStyle } from "react-native";

import type { GradientVariant } from "@/design-system/theme/tokens";

import type { DSTextProps } from "./DSText";

export interface GradientTextProps extends DSTextProps {
  variant: GradientVariant;
  containerStyle?: StyleProp<ViewStyle>;
}
