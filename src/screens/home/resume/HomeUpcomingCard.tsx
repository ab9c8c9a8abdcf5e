import { useRouter } from "expo-router";
import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { DSBookingStatus } from "@/components/booking-card/DSBookingStatus";
import { isBookingPending } from "@/constants/bookingMarkings";
import { Touchable } from "@/design-system/buttons/Touchable";
import { Picture } from "@/design-system/media/Picture";
import { DSText } from "@/design-system/text/DSText";
import { colors, shadows } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { getStayBounds } from "@/services/bookings/stayHours";

import { HOME_CARDS_HORIZONTAL_PADDING } from "../homeCards";

/** Opens the booking's page. */
export function HomeUpcomingCard({ booking }: { booking: TunnelBookingDTO }) {
  const router = useRouter();
  const { formatDate } = useIntl();
  const { bookingUuid, hotel } = booking;
  const { start, end } = getStayBounds(booking);
  // A day, not a moment: the device's time zone mustn't move it.
  const day = start.day && formatDate(start.day, { month: "long", day: "numeric", timeZone: "UTC" });
  // They stay on one line: without the joiner it could break after the dash.
  const hours = start.time && `${start.time} –\u2060 ${end.time}`.replaceAll(" ", "\u00a0");
  return (
    <View style={styles.frame}>
      <Touchable
        role="link"
        style={styles.card}
        pressedStyle={styles.pressed}
        onPress={() => router.navigate({ pathname: "/reservation/details", params: { bookingUuid } })}
      >
        {!!hotel.mainPhoto && (
          <View aria-hidden style={styles.cover}>
            <Picture
              path={hotel.mainPhoto}
              width={256}
              alt="home-upcoming-hotel-picture"
              style={StyleSheet.absoluteFill}
            />
          </View>
        )}
        <View style={styles.content}>
          <DSText typo="body3_bold" numberOfLines={1}>
            {hotel.name}
          </DSText>
          <DSText typo="captionNeutral" color="shadowBlack80">
            {hours ? `${day} · ${hours}` : day}
          </DSText>
          {isBookingPending(booking) && <DSBookingStatus booking={booking} />}
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    marginHorizontal: HOME_CARDS_HORIZONTAL_PADDING,
    borderRadius: 16,
    backgroundColor: colors.pureCloud,
    ...shadows[100],
  },
  card: { flexDirection: "row", alignItems: "center", minHeight: 68, borderRadius: 16, overflow: "hidden" },
  pressed: { opacity: 0.9 },
  cover: { alignSelf: "stretch", width: 98 },
  content: { flex: 1, gap: 4, padding: 16 },
});
