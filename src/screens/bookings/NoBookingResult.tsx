import { useRouter } from "expo-router";
import { StyleSheet } from "react-native";

import { NoBookingIllustration } from "@/components/NoBookingIllustration";
import { FailurePage } from "@/components/pages/FailurePage";
import { MessagePage } from "@/components/pages/MessagePage";
import { useIntl } from "@/i18n/intl";

interface NoBookingResultProps {
  /** With other bookings under it. */
  isCompact?: boolean;
  /** Nobody knows whether there are any: the load failed. */
  failure?: { error: unknown; onRetry: () => void };
}

/** In place of the stays ahead, with the way to a hotel. */
export function NoBookingResult({ isCompact = false, failure }: NoBookingResultProps) {
  const router = useRouter();
  const { formatMessage } = useIntl();
  const place = isCompact ? styles.compact : undefined;
  const findHotel = {
    label: formatMessage({ id: "common.findaHotel" }),
    onPress: () => router.navigate("/"),
  };

  if (failure) {
    return (
      <FailurePage
        {...failure}
        picture={<NoBookingIllustration />}
        leaveLabel={findHotel.label}
        onLeave={findHotel.onPress}
        style={place}
      />
    );
  }
  return (
    <MessagePage
      picture={<NoBookingIllustration />}
      title={formatMessage({ id: "account.bookings.noUpcomingBooking.title" })}
      text={formatMessage({ id: "account.bookings.noUpcomingBooking.subtitle" })}
      buttons={[{ ...findHotel, variant: "outlined" }]}
      style={place}
    />
  );
}

const styles = StyleSheet.create({ compact: { flexGrow: 0, paddingTop: 0, gap: 20 } });
