import { StyleSheet, View } from "react-native";

import type { ReservationReviewDTO } from "@/api/schemas/bookings";
import { StarRatingRow } from "@/design-system/display/StarRatingRow";
import { Picture } from "@/design-system/media/Picture";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, shadows } from "@/design-system/theme/tokens";
import { formatLocalized, parseISODate } from "@/i18n/dates";
import { useIntl } from "@/i18n/intl";

const STARS_OF_UNRATED = 4;

/** The stay that is being reviewed. */
export function SummaryBookingReview({ data }: { data: ReservationReviewDTO }) {
  const { formatMessage } = useIntl();
  const bookedOn = parseISODate(data.bookingCreationDate ?? "");
  return (
    <View style={styles.card}>
      <View style={styles.photo}>
        {!!data.hotelPhoto && <Picture path={data.hotelPhoto} width={640} style={StyleSheet.absoluteFill} />}
      </View>
      <View style={styles.texts}>
        {!!data.hotelName && (
          <DSText typo="title6" numberOfLines={10}>
            {data.hotelName}
          </DSText>
        )}
        {!!data.hotelAverageRating && (
          <View style={styles.place}>
            <StarRatingRow count={data.hotelStarRating || STARS_OF_UNRATED} size={12} />
            <DSText typo="body4_neutral" color="shadowBlack80" style={styles.city}>
              {data.hotelCity}
            </DSText>
          </View>
        )}
        {!Number.isNaN(bookedOn.getTime()) && (
          <DSText typo="body4_neutral" color="shadowBlack80">
            {`${formatMessage({ id: "hotel.reviews.booked.at" })} ${formatLocalized(bookedOn, "dd MMMM yyyy")}`}
          </DSText>
        )}
        {!!data.bookingOfferName && <DSText typo="body4_focus">{data.bookingOfferName}</DSText>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    borderRadius: radius.sm,
    backgroundColor: colors.pureCloud,
    ...shadows[100],
  },
  photo: {
    width: 106,
    overflow: "hidden",
    borderTopLeftRadius: radius.sm,
    borderBottomLeftRadius: radius.sm,
    backgroundColor: colors.shadowBlack10,
  },
  texts: { flex: 1, gap: 6, padding: 12, minHeight: 106, justifyContent: "center" },
  place: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  city: { flexShrink: 1 },
});
