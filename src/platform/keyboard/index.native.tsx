import {
  KeyboardAvoidingView as KitAvoidingView,
  KeyboardAwareScrollView,
  KeyboardController,
  KeyboardProvider as KitProvider,
} from "react-native-keyboard-controller";

import type { KeyboardAvoidingViewProps, KeyboardProviderProps, KeyboardScrollViewProps } from "./types";

/** Between field and keyboard: a field's message, and the edge of what comes next. */
const SPACE_UNDER_FIELD = 48;

export const KeyboardProvider = ({ children }: KeyboardProviderProps) => (
  // To load the keyboard ahead would focus a hidden field while the app starts.
  <KitProvider preload={false}>{children}</KitProvider>
);

export const KeyboardScrollView = (props: KeyboardScrollViewProps) => (
  <KeyboardAwareScrollView
    {...props}
    bottomOffset={SPACE_UNDER_FIELD}
    // A tap on the button counts while the keyboard is open.
    keyboardShouldPersistTaps="handled"
  />
);

export const getKeyboardHeight = () => KeyboardController.state().height;

export const KeyboardAvoidingView = (props: KeyboardAvoidingViewProps) => (
  <KitAvoidingView {...props} behavior="padding" />
);
