import { Stack, useRouter } from "expo-router";

import { screenInStack } from "@/components/pages/ScreenBoundary";
import { ScreenHeader } from "@/design-system/headers/ScreenHeader";
import { useSafeContentStyle } from "@/design-system/window/useSafeContentStyle";
import { useIntl } from "@/i18n/intl";

import { ReservationHeader } from "./ReservationHeader";

export function ReservationLayout() {
  const router = useRouter();
  const { formatMessage } = useIntl();
  const contentStyle = useSafeContentStyle();
  const leaveDetails = () => (router.canGoBack() ? router.back() : router.replace("/(tabs)/reservations"));

  return (
    <Stack screenLayout={screenInStack}>
      <Stack.Screen
        name="details"
        options={{
          contentStyle,
          header: () => (
            <ReservationHeader
              title={formatMessage({ id: "account.booking.details.my.booking" })}
              onBack={leaveDetails}
            />
          ),
        }}
      />
      <Stack.Screen name="review" options={{ headerShown: false }} />
      <Stack.Screen
        name="csContact"
        options={{
          header: () => (
            <ScreenHeader title={formatMessage({ id: "contact.title" })} onPressBack={() => router.back()} />
          ),
        }}
      />
    </Stack>
  );
}
