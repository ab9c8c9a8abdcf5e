import { Pressable, StyleSheet, View } from "react-native";

import { DSLink } from "@/design-system/display/DSLink";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";

interface HotelRateAndReviewProps {
  /** Out of 5. */
  reviewRating?: number;
  reviewCount?: number;
  onPressReviews?: () => void;
  size?: "large" | "small";
  /** On the hotel page the score stands in a square, with its wording. */
  isFromHotelScreen?: boolean;
  /** There, in the reviews section, the wording stands alone. */
  isFromSectionReviewsHotelScreen?: boolean;
  /** Of that section's information icon. */
  onPressAlert?: () => void;
}

/** Fewer than three reviews say nothing of a hotel. */
export const hasEnoughReviews = (count: number | undefined): count is number => (count ?? 0) >= 3;

export function getRatingWording(rating: number | undefined): MessageId | undefined {
  if (!rating || rating < 3.5) return undefined;
  if (rating < 4) return "hotel.reviews.rating.good";
  return rating < 4.5 ? "hotel.reviews.rating.veryGood" : "hotel.reviews.rating.excellent";
}

/** A hotel's score and the number of its reviews, if there are enough. */
export function HotelRateAndReview({
  reviewRating,
  reviewCount,
  onPressReviews,
  size = "large",
  isFromHotelScreen = false,
  isFromSectionReviewsHotelScreen = false,
  onPressAlert,
}: HotelRateAndReviewProps) {
  const intl = useIntl();
  if (!hasEnoughReviews(reviewCount)) return null;

  const isOnHotelPage = isFromHotelScreen || isFromSectionReviewsHotelScreen;
  const hasSeparator = reviewRating && (!isOnHotelPage || getRatingWording(reviewRating));
  const label = intl.formatMessage({ id: "common.reviews" }, { count: reviewCount });
  return (
    <View style={styles.row}>
      {!!reviewRating &&
        (isOnHotelPage ? (
          <WordedScore rating={reviewRating} isInSection={isFromSectionReviewsHotelScreen} />
        ) : (
          <CardScore rating={reviewRating} size={size} />
        ))}
      {!!hasSeparator && <View style={styles.separator} />}
      {onPressReviews ? (
        <DSLink
          label={label}
          size={size}
          color={isOnHotelPage ? "purpleDawn" : "shadowBlack"}
          onPress={onPressReviews}
          style={styles.reviews}
        />
      ) : (
        <DSText typo={size === "small" ? "body4_focus" : "title6"}>{label}</DSText>
      )}
      {isFromSectionReviewsHotelScreen && onPressAlert && (
        <Pressable
          role="button"
          aria-label={intl.formatMessage({ id: "common.moreInformation" })}
          hitSlop={10}
          onPress={onPressAlert}
          style={styles.alert}
        >
          <DSIcon name="circle-alert" size={24} color="shadowBlack60" />
        </Pressable>
      )}
    </View>
  );
}

function CardScore({ rating, size }: { rating: number; size: "large" | "small" }) {
  const isSmall = size === "small";
  return (
    <View style={styles.score}>
      <DSIcon name="review" size={16} />
      <DSText typo={isSmall ? "body4_bold" : "body3_bold"}>
        {String(rating)}
        <DSText typo={isSmall ? "body4_neutral" : "body3_neutral"} color="shadowBlack80">
          /5
        </DSText>
      </DSText>
    </View>
  );
}

function WordedScore({ rating, isInSection }: { rating: number; isInSection: boolean }) {
  const intl = useIntl();
  const wording = getRatingWording(rating);
  return (
    <>
      {!isInSection && (
        <View
          style={[styles.square, { backgroundColor: rating >= 4 ? colors.smartBlue120 : colors.shadowBlack }]}
        >
          <DSText typo="body3_bold" color="purpleWhite">
            {String(rating)}
          </DSText>
        </View>
      )}
      {wording && (
        <DSText typo={isInSection ? "title4" : "body3_bold"}>{intl.formatMessage({ id: wording })}</DSText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  score: { flexDirection: "row", alignItems: "center", gap: 4 },
  separator: { width: 1, height: 15, backgroundColor: colors.shadowBlack20 },
  square: { width: 34, height: 34, borderRadius: 8, alignItems: "center", justifyContent: "center" },
  reviews: { flexShrink: 1 },
  alert: { marginLeft: "auto" },
});
