import { Stack, useRouter } from "expo-router";
import { StyleSheet } from "react-native";

import { ProfilGoBackHeader } from "@/design-system/headers/ProfilGoBackHeader";
import { ScreenHeader } from "@/design-system/headers/ScreenHeader";
import { colors } from "@/design-system/theme/tokens";
import { useSafeContentStyle } from "@/design-system/window/useSafeContentStyle";
import { useIntl } from "@/i18n/intl";
import { screenInStack } from "@/screens/ScreenBoundary";

import { ReservationHeader } from "./ReservationHeader";

export function ReservationLayout() {
  const router = useRouter();
  const { formatMessage } = useIntl();
  const contentStyle = useSafeContentStyle();
  const leave = () => (router.canGoBack() ? router.back() : router.replace("/(tabs)/reservations"));

  return (
    <Stack
      screenLayout={screenInStack}
      screenOptions={{ header: () => <ProfilGoBackHeader onPressBack={leave} /> }}
    >
      <Stack.Screen
        name="details"
        options={{
          contentStyle,
          header: () => (
            <ReservationHeader
              title={formatMessage({ id: "account.booking.details.my.booking" })}
              onBack={leave}
            />
          ),
        }}
      />
      <Stack.Screen
        name="review"
        options={{
          contentStyle: styles.form,
          header: () => <ProfilGoBackHeader onPressBack={() => router.dismissTo("/(tabs)/reservations")} />,
        }}
      />
      <Stack.Screen
        name="csContact"
        options={{
          contentStyle,
          header: () => <ScreenHeader title={formatMessage({ id: "contact.title" })} onPressBack={leave} />,
        }}
      />
    </Stack>
  );
}

const styles = StyleSheet.create({ form: { backgroundColor: colors.pureCloud } });
