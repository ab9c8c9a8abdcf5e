import { useNavigation, useRouter } from "expo-router";
import { StyleSheet } from "react-native";

import { logTunnelConfirmationReturnToHotel } from "@/analytics/events/catalogue";
import { DSLink } from "@/design-system/display/DSLink";
import { testIds } from "@/design-system/testIds";

/** The tabs must be back before a page can open over them. */
const TABS_DELAY_MS = 200;

interface BackToHotelProps {
  slug: string;
  /** Of the booking: a later checkout may be about another day, and another hotel. */
  checkinDate: string;
}

export function BackToHotel({ slug, checkinDate }: BackToHotelProps) {
  const navigation = useNavigation();
  const router = useRouter();

  function open() {
    if (!navigation.isFocused()) return;
    logTunnelConfirmationReturnToHotel();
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
