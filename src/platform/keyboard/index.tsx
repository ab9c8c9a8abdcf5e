/** Browsers keep a focused field in sight by themselves. */
import { ScrollView, View } from "react-native";

import type { KeyboardAvoidingViewProps, KeyboardProviderProps, KeyboardScrollViewProps } from "./types";

export const KeyboardProvider = ({ children }: KeyboardProviderProps) => children;

export const KeyboardScrollView = (props: KeyboardScrollViewProps) => (
  <ScrollView {...props} keyboardShouldPersistTaps="handled" />
);

/** Where one lies over the page, the browser makes the page smaller. */
export const getKeyboardHeight = () => 0;

export const KeyboardAvoidingView = (props: KeyboardAvoidingViewProps) => <View {...props} />;
