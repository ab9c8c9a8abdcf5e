import { Stack, useRouter } from "expo-router";

import { ProfilGoBackHeader } from "@/design-system/headers/ProfilGoBackHeader";
import { ScreenHeader } from "@/design-system/headers/ScreenHeader";
import { useIntl } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";
import { screenInStack } from "@/screens/ScreenBoundary";

const LEGAL_TITLES: Record<string, MessageId> = {
  legal: "common.myProfile.legal",
  privacy: "common.myProfile.privatePolicy",
  GTU: "common.myProfile.GTU",
};

export function ProfileLayout() {
  const router = useRouter();
  const { formatMessage } = useIntl();
  // Opened by a link there may be nothing beneath.
  const goBack = () => (router.canGoBack() ? router.back() : router.replace("/(tabs)/profile"));

  return (
    <Stack
      screenLayout={screenInStack}
      screenOptions={{ header: () => <ProfilGoBackHeader onPressBack={goBack} /> }}
    >
      <Stack.Screen
        name="resetPassword"
        options={{
          header: () => (
            <ScreenHeader
              title={formatMessage({ id: "common.password.reset.title" })}
              // Opened from an e-mail there may be nothing beneath it.
              onPressBack={() => router.replace("/(tabs)/profile")}
            />
          ),
        }}
      />
      <Stack.Screen name="contact" options={{ header: () => <ScreenHeader onPressBack={goBack} /> }} />
      <Stack.Screen
        name="howItWorks"
        options={{
          header: () => <ScreenHeader title={formatMessage({ id: "header.how" })} onPressBack={goBack} />,
        }}
      />
      <Stack.Screen
        name="legal"
        options={({ route }) => {
          const { type = "legal" } = (route.params ?? {}) as { type?: string };
          const id = Object.hasOwn(LEGAL_TITLES, type) ? LEGAL_TITLES[type] : undefined;
          return { header: () => <ScreenHeader title={id && formatMessage({ id })} onPressBack={goBack} /> };
        }}
      />
    </Stack>
  );
}
