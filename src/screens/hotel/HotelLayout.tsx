import { Stack } from "expo-router";

import { ProfilGoBackHeader } from "@/design-system/headers/ProfilGoBackHeader";
import { useSafeContentStyle } from "@/design-system/window/useSafeContentStyle";
import { screenInStack } from "@/screens/ScreenBoundary";
import { closeScreenOnce } from "@/services/navigation/closeScreen";

import { DaypassModalHeader } from "./DaypassModalHeader";

export function HotelLayout() {
  const contentStyle = useSafeContentStyle();
  return (
    <Stack
      screenLayout={screenInStack}
      screenOptions={{
        header: ({ navigation }) => <ProfilGoBackHeader onPressBack={() => closeScreenOnce(navigation)} />,
      }}
    >
      <Stack.Screen name="[slug]" options={{ headerShown: false, contentStyle }} />
      <Stack.Screen
        name="daypass"
        options={{
          presentation: "modal",
          header: ({ navigation }) => <DaypassModalHeader onClose={() => closeScreenOnce(navigation)} />,
        }}
      />
    </Stack>
  );
}
