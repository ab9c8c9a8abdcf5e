import { useNavigation, useRouter } from "expo-router";
import { StyleSheet } from "react-native";

import { logTunnelConfirmationReturnToHotel } from "@/analytics/events/catalogue";
import { DSLink } from "@/design-system/display/DSLink";
import { testIds } from "@/design-system/testIds";
import { todayISODate, toISODate } from "@/i18n/dates";
import { useTunnelStore } from "@/stores/useTunnelStore";

/** The tabs must be back before a page can open over them. */
const TABS_DELAY_MS = 200;

export function BackToHotel({ slug }: { slug: string }) {
  const navigation = useNavigation();
  const router = useRouter();

  function open() {
    if (!navigation.isFocused()) return;
    logTunnelConfirmationReturnToHotel();
    const { context } = useTunnelStore.getState();
    const checkinDate = context ? toISODate(context.checkinDate) : todayISODate();
    router.dismissTo("/(tabs)");
    setTimeout(
      () => router.navigate({ pathname: "/hotel/[slug]", params: { slug, checkinDate } }),
      TABS_DELAY_MS,
    );
  }

  return (
    <DSLink
      testID={testIds.confirmation.goBackToHotelPage}
      icon="hotel"
      size="large"
      label="account.booking.details.go.back.to.hotel"
      onPress={open}
      style={styles.link}
    />
  );
}

const styles = StyleSheet.create({ link: { alignSelf: "center" } });
