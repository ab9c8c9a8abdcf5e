import { Alert, Platform } from "react-native";

import { showOwnDialog } from "./ownDialog";
import type { SystemAlert } from "./types";

export type { SystemAlertButton, SystemAlertContent } from "./types";

/** Android leaves out the rest without a word. */
const MOST_BUTTONS = Platform.OS === "android" ? 3 : Infinity;

export const systemAlert: SystemAlert = {
  show(content) {
    const { title, message, buttons = [], isDismissable = false } = content;
    if (buttons.length > MOST_BUTTONS) return showOwnDialog(content);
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
