import { Stack } from "expo-router";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { fonts } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { screenInStack } from "@/screens/ScreenBoundary";
import { ToTabs } from "@/screens/ToTabs";
import { closeScreen } from "@/services/navigation/closeScreen";
import { useClosedByLinks } from "@/services/navigation/useClosedByLinks";
import { settings } from "@/settings";

const { fontFamily, fontSize, fontWeight } = fonts.title4;
const headerTitleStyle = { fontFamily, fontSize, fontWeight };
const headerBackTitleStyle = { fontFamily };

/** Any link can open these pages, and a tap there signs the guest out: only builds for developers have them. */
export function DebugLayout() {
  useClosedByLinks();
  if (!settings.hasDebugMenu) return <ToTabs />;
  return (
    <Stack screenLayout={screenInStack} screenOptions={{ headerTitleStyle, headerBackTitleStyle }}>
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
    <Touchable
      aria-label={formatMessage({ id: "common.close" })}
      hitSlop={12}
      onPress={closeScreen}
      style={{ padding: 12 }}
    >
      <DSIcon name="close" size={20} />
    </Touchable>
  );
}
