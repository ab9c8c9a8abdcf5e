export {
  ScrollView as KeyboardAwareScrollView,
  View as KeyboardAvoidingView,
  View as KeyboardProvider,
} from "react-native";

export const KeyboardController = { state: () => ({ height: 0 }) };
