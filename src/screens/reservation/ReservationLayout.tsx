import { router, Stack } from "expo-router";
import { StyleSheet } from "react-native";

import { ProfilGoBackHeader } from "@/design-system/headers/ProfilGoBackHeader";
import { colors } from "@/design-system/theme/tokens";
import { useSafeContentStyle } from "@/design-system/window/useSafeContentStyle";
import { useIntl } from "@/i18n/intl";
import { screenInStack } from "@/screens/ScreenBoundary";
import { StackHeader } from "@/screens/StackHeader";
import { closeScreenOnce, type FocusAware } from "@/services/navigation/closeScreen";

import { ReservationHeader } from "./ReservationHeader";

const HOME = "/(tabs)/reservations";
const leave = (screen: { navigation: FocusAware }) => () => closeScreenOnce(screen.navigation, HOME);

export function ReservationLayout() {
  const { formatMessage } = useIntl();
  const contentStyle = useSafeContentStyle();

  return (
    <Stack
      screenLayout={screenInStack}
      screenOptions={{
        header: (screen) => <ProfilGoBackHeader onPressBack={leave(screen)} />,
      }}
    >
      <Stack.Screen
        name="details"
        options={{
          contentStyle,
          header: (screen) => (
            <ReservationHeader
              title={formatMessage({ id: "account.booking.details.my.booking" })}
              onBack={leave(screen)}
            />
          ),
        }}
      />
      <Stack.Screen
        name="review"
        options={{
          contentStyle: styles.form,
          header: () => <ProfilGoBackHeader onPressBack={() => router.dismissTo(HOME)} />,
        }}
      />
      <Stack.Screen
        name="csContact"
        options={{
          contentStyle,
          header: (screen) => (
            <StackHeader title={formatMessage({ id: "contact.title" })} onPressBack={leave(screen)} />
          ),
        }}
      />
    </Stack>
  );
}

const styles = StyleSheet.create({ form: { backgroundColor: colors.pureCloud } });
