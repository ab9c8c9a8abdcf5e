import { StyleSheet, View } from "react-native";

import { getRatingWording } from "@/components/hotel-card/HotelRateAndReview";
import { UserAvatar } from "@/design-system/display/UserAvatar";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, shadows } from "@/design-system/theme/tokens";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { useIntl } from "@/i18n/intl";

import { getReviewMonth } from "./reviewTexts";
import type { UserReview } from "./useReviews";

/** Lets the next card show at the edge of the narrowest phones. */
export const useReviewCardWidth = (widest: number): number => Math.min(widest, useAppWindowWidth() - 64);

/** A review in the section's strip. */
export function ReviewCard({ review }: { review: UserReview }) {
  const { formatMessage } = useIntl();
  const wording = getRatingWording(review.rating);
  const width = useReviewCardWidth(302);
  return (
    <View style={[styles.card, { width }]}>
      <View style={styles.guest}>
        <UserAvatar size={38} guestFirstName={review.guestFirstName} />
        <View style={styles.name}>
          <DSText typo="title6" numberOfLines={1}>
            {review.guestFirstName || formatMessage({ id: "hotel.reviews.name.anonymous" })}
          </DSText>
          <DSText typo="body4_neutral" color="shadowBlack60">
            {getReviewMonth(review.date)}
          </DSText>
        </View>
      </View>
      <DSText typo="body3_bold">
        {wording && `${formatMessage({ id: wording })} `}
        {String(review.rating)}
        <DSText typo="body3_neutral">/5</DSText>
      </DSText>
      <DSText typo="body3_neutral" color="shadowBlack80" numberOfLines={6}>
        {review.guestComment}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    height: 248,
    padding: 16,
    gap: 10,
    borderRadius: radius.sm,
    backgroundColor: colors.pureCloud,
    ...shadows[100],
  },
  guest: { flexDirection: "row", alignItems: "center", gap: 12 },
  name: { flex: 1 },
});
