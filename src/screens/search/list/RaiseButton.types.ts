import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { SharedValue } from "react-native-reanimated";

export interface RaiseButtonProps {
  /** Where the sheet is: see `bottomSheetIndex`. */
  sheetIndex: SharedValue<number>;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}
