import { Stack } from "expo-router";
import { Pressable } from "react-native";

import { DSIcon } from "@/design-system/icons/DSIcon";
import { useIntl } from "@/i18n/intl";
import { closeScreen } from "@/services/navigation/closeScreen";

export function DebugLayout() {
  return (
    <Stack>
      <Stack.Screen name="index" options={{ title: "Debug", headerRight: CloseButton }} />
      <Stack.Screen name="environment" options={{ title: "Environment" }} />
      <Stack.Screen name="remoteConfig" options={{ title: "Remote Config" }} />
      <Stack.Screen name="abTesting" options={{ title: "AB Testing" }} />
    </Stack>
  );
}

/** Opened by its address, the menu has nothing beneath it to go back to, and a reload would undo what was set. */
function CloseButton() {
  const { formatMessage } = useIntl();
  return (
    <Pressable
      role="button"
      aria-label={formatMessage({ id: "common.close" })}
      hitSlop={12}
      onPress={closeScreen}
      style={({ pressed }) => ({ padding: 12, opacity: pressed ? 0.6 : 1 })}
    >
      <DSIcon name="close" size={20} />
    </Pressable>
  );
}
