import { Stack, useRouter } from "expo-router";

import { screenInStack } from "@/components/pages/ScreenBoundary";
import { ProfilGoBackHeader } from "@/design-system/headers/ProfilGoBackHeader";
import { useSafeContentStyle } from "@/design-system/window/useSafeContentStyle";

import { DaypassModalHeader } from "./DaypassModalHeader";

export function HotelLayout() {
  const router = useRouter();
  const contentStyle = useSafeContentStyle();
  const goBack = () => router.back();
  return (
    <Stack screenLayout={screenInStack}>
      <Stack.Screen name="[slug]" options={{ headerShown: false, contentStyle }} />
      <Stack.Screen
        name="daypass"
        options={{ presentation: "modal", header: () => <DaypassModalHeader onClose={goBack} /> }}
      />
      <Stack.Screen name="gallery" options={{ header: () => <ProfilGoBackHeader onPressBack={goBack} /> }} />
    </Stack>
  );
}
