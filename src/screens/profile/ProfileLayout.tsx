import { Stack } from "expo-router";

import { ProfilGoBackHeader } from "@/design-system/headers/ProfilGoBackHeader";
import { useIntl } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";
import { screenInStack } from "@/screens/ScreenBoundary";
import { StackHeader } from "@/screens/StackHeader";
import { closeScreenOnce, type FocusAware } from "@/services/navigation/closeScreen";

import { leaveProfile } from "./leaveProfile";

const LEGAL_TITLES: Record<string, MessageId> = {
  legal: "common.myProfile.legal",
  privacy: "common.myProfile.privatePolicy",
  GTU: "common.myProfile.GTU",
};

const HOME = "/(tabs)/profile";
const leave = (screen: { navigation: FocusAware }) => () => closeScreenOnce(screen.navigation, HOME);

export function ProfileLayout() {
  const { formatMessage } = useIntl();

  return (
    <Stack
      screenLayout={screenInStack}
      screenOptions={{
        header: (screen) => <ProfilGoBackHeader onPressBack={leave(screen)} />,
      }}
    >
      <Stack.Screen
        name="resetPassword"
        options={{
          header: ({ navigation }) => (
            <StackHeader
              title={formatMessage({ id: "common.password.reset.title" })}
              onPressBack={() => leaveProfile(navigation)}
            />
          ),
        }}
      />
      <Stack.Screen
        name="contact"
        options={{
          header: (screen) => <StackHeader onPressBack={leave(screen)} />,
        }}
      />
      <Stack.Screen
        name="howItWorks"
        options={{
          header: (screen) => (
            <StackHeader title={formatMessage({ id: "header.how" })} onPressBack={leave(screen)} />
          ),
        }}
      />
      <Stack.Screen
        name="legal"
        options={({ route }) => {
          const { type = "legal" } = (route.params ?? {}) as { type?: string };
          const id = Object.hasOwn(LEGAL_TITLES, type) ? LEGAL_TITLES[type] : undefined;
          return {
            header: (screen) => (
              <StackHeader title={id && formatMessage({ id })} onPressBack={leave(screen)} />
            ),
          };
        }}
      />
    </Stack>
  );
}
