import { ScrollView, StyleSheet, View, type StyleProp, type TextStyle } from "react-native";

import { Pulse } from "@/design-system/display/Pulse";
import { UserAvatar } from "@/design-system/display/UserAvatar";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, shadows, type TypoVariant } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

import { SIDE_SPACE } from "../Section";
import { useReviewCardWidth } from "./ReviewCard";
import type { UserReview } from "./useReviews";

interface HotelTopReviewsProps {
  /** Absent while they are awaited: they have their place already, and push nothing when they come. */
  reviews?: readonly UserReview[];
  titleTypo?: TypoVariant;
  /** Takes the place of the title's own size and room. */
  titleStyle?: StyleProp<TextStyle>;
}

const LEAST_RATING = 4;
const MOST_REVIEWS = 3;
const CARD_HEIGHT = 85;

export const getTopReviews = (reviews: readonly UserReview[]): UserReview[] =>
  reviews
    .filter(({ rating, guestComment }) => rating >= LEAST_RATING && !!guestComment)
    .slice(0, MOST_REVIEWS);

/** The first good reviews, in short; nothing for a hotel without one. */
export function HotelTopReviews({
  reviews,
  titleTypo = "title6",
  titleStyle = styles.title,
}: HotelTopReviewsProps) {
  const { formatMessage } = useIntl();
  const maxWidth = useReviewCardWidth(304);
  const topReviews = reviews && getTopReviews(reviews);
  if (topReviews?.length === 0) return null;
  return (
    <View>
      <DSText typo={titleTypo} color="shadowBlack" role="heading" aria-level={2} style={titleStyle}>
        {formatMessage({ id: "hotel.reviews.love.it" })}
      </DSText>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {!topReviews && <Pulse aria-hidden aria-busy={false} style={[styles.outline, { width: maxWidth }]} />}
        {topReviews?.map((review, index) => (
          <View key={index} style={[styles.card, { maxWidth }]}>
            <DSText typo="body4_neutral" color="shadowBlack80" numberOfLines={2}>
              {`" ${review.guestComment} "`}
            </DSText>
            <View style={styles.guest}>
              <UserAvatar isHotelDetailHeader guestFirstName={review.guestFirstName ?? ""} />
              <DSText typo="body4_focus" numberOfLines={1}>
                {review.guestFirstName || formatMessage({ id: "hotel.reviews.name.anonymous" })}
              </DSText>
            </View>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 16, marginTop: 16, marginLeft: SIDE_SPACE },
  // The shadows need their room inside the scrolling view, which cuts them off.
  row: { gap: 12, paddingHorizontal: SIDE_SPACE, paddingTop: 8, paddingBottom: 12 },
  card: {
    minWidth: 220,
    height: CARD_HEIGHT,
    padding: 12,
    justifyContent: "space-between",
    borderRadius: radius.xs,
    backgroundColor: colors.pureCloud,
    ...shadows[100],
  },
  guest: { flexDirection: "row", alignItems: "center" },
  outline: { height: CARD_HEIGHT, borderRadius: radius.xs, backgroundColor: colors.shadowBlack10 },
});
