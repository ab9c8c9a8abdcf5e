import { Alert, Platform } from "react-native";

import { showOwnDialog } from "./ownDialog";
import type { SystemAlert } from "./types";

export type { SystemAlertButton, SystemAlertContent } from "./types";

/** Android leaves out any further ones without a word. */
const MOST_ANDROID_BUTTONS = 3;

export const systemAlert: SystemAlert = {
  show(content) {
    const { title, message, buttons = [], isDismissable = false } = content;
    if (Platform.OS === "android" && buttons.length > MOST_ANDROID_BUTTONS) return showOwnDialog(content);
    Alert.alert(
      title,
      message,
      // No list at all brings the system's confirm button.
      buttons.length === 0
        ? undefined
        : buttons.map(({ label, onPress, isDestructive }) => ({
            text: label,
            onPress,
            style: isDestructive ? "destructive" : "default",
          })),
      { cancelable: isDismissable },
    );
  },
};
