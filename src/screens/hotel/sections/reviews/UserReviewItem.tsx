import { StyleSheet, View } from "react-native";

import { UserAvatar } from "@/design-system/display/UserAvatar";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { formatReviewFromRating } from "@/i18n/reviewRating";

import { Rating } from "./Rating";
import { getReviewMonth } from "./reviewTexts";
import type { UserReview } from "./useReviews";

type UserReviewItemProps = Pick<UserReview, "guestFirstName" | "guestComment" | "rating" | "date">;

/** A whole review, in the list of all. */
export function UserReviewItem({ guestFirstName, guestComment, rating, date }: UserReviewItemProps) {
  const { formatMessage } = useIntl();
  const wording = formatReviewFromRating(rating);
  return (
    <View style={styles.review}>
      <View style={styles.head}>
        <UserAvatar isSmall guestFirstName={guestFirstName} />
        <View style={styles.guest}>
          <DSText typo="title6" numberOfLines={1}>
            {guestFirstName || formatMessage({ id: "hotel.reviews.name.anonymous" })}
          </DSText>
          <DSText typo="body4_neutral" color="shadowBlack60">
            {getReviewMonth(date)}
          </DSText>
        </View>
        {wording && <DSText typo="body4_focus">{formatMessage({ id: wording })}</DSText>}
        <Rating rate={rating} />
      </View>
      {!!guestComment && (
        <DSText typo="body3_neutral" color="shadowBlack80">
          {guestComment}
        </DSText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  review: { gap: 12, paddingVertical: 20 },
  head: { flexDirection: "row", alignItems: "center" },
  guest: { flex: 1, marginRight: 8 },
});
