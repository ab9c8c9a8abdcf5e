import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export interface ReachableViewProps {
  /** Whether screen readers and the keyboard get in. */
  isReachable: boolean;
  /** Without one it fills its parent. Not for a dialog. */
  style?: StyleProp<ViewStyle>;
  /** Fills the window above the screens. */
  isDialog?: boolean;
  /** Off while a dialog comes or goes: it then only keeps touches from what lies below. */
  takesTouches?: boolean;
  /** Name of the dialog for screen readers. */
  label?: string;
  /** What phones say after the name: all that a short dialog tells. */
  description?: string;
  /** The screen reader's gesture for going back. */
  onEscape?: () => void;
  children: ReactNode;
}
