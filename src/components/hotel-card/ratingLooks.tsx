/** The three looks of a hotel's rating; `HotelRateAndReview` chooses among them. */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSLink } from "@/design-system/display/DSLink";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors, type ColorToken } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";

export interface Rating {
  /** Out of 5. */
  reviewRating?: number;
  reviewCount: number;
  /** Without it the number of reviews is a mere text. */
  onPressReviews?: () => void;
  size: "large" | "small";
}

export function getRatingWording(rating: number | undefined): MessageId | undefined {
  if (!rating || rating < 3.5) return undefined;
  if (rating < 4) return "hotel.reviews.rating.good";
  return rating < 4.5 ? "hotel.reviews.rating.veryGood" : "hotel.reviews.rating.excellent";
}

/** On a hotel card: "4.6/5 | 12 reviews". */
export function CardRating({ reviewRating, ...reviews }: Rating) {
  const isSmall = reviews.size === "small";
  return (
    <View style={styles.row}>
      {!!reviewRating && (
        <>
          <View style={styles.score}>
            <DSIcon name="review" size={16} />
            <DSText typo={isSmall ? "body4_bold" : "body3_bold"}>
              {String(reviewRating)}
              <DSText typo={isSmall ? "body4_neutral" : "body3_neutral"} color="shadowBlack80">
                /5
              </DSText>
            </DSText>
          </View>
          <Separator />
        </>
      )}
      <ReviewCount {...reviews} color="shadowBlack" />
    </View>
  );
}

/** At the top of the hotel's page: the score in a square, "Excellent | 12 reviews". */
export function HotelPageRating({ reviewRating, ...reviews }: Rating) {
  const isGood = (reviewRating ?? 0) >= 4;
  return (
    <View style={styles.row}>
      {!!reviewRating && (
        <View style={[styles.square, { backgroundColor: isGood ? colors.smartBlue120 : colors.shadowBlack }]}>
          <DSText typo="body3_bold" color="purpleWhite">
            {String(reviewRating)}
          </DSText>
        </View>
      )}
      <Wording rating={reviewRating} typo="body3_bold" />
      <ReviewCount {...reviews} color="purpleDawn" />
    </View>
  );
}

/** Above the page's reviews: "Excellent | 12 reviews", and an icon that tells where reviews come from. */
export function ReviewsSectionRating({
  reviewRating,
  onPressAlert,
  ...reviews
}: Rating & { onPressAlert?: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.row}>
      <Wording rating={reviewRating} typo="title4" />
      <ReviewCount {...reviews} color="purpleDawn" />
      {onPressAlert && (
        <Touchable
          aria-label={formatMessage({ id: "common.moreInformation" })}
          hitSlop={10}
          onPress={onPressAlert}
          style={styles.alert}
        >
          <DSIcon name="circle-alert" size={24} color="shadowBlack60" />
        </Touchable>
      )}
    </View>
  );
}

function Wording({ rating, typo }: { rating?: number; typo: "title4" | "body3_bold" }): ReactNode {
  const { formatMessage } = useIntl();
  const id = getRatingWording(rating);
  if (!id) return null;
  return (
    <>
      <DSText typo={typo}>{formatMessage({ id })}</DSText>
      <Separator />
    </>
  );
}

const Separator = () => <View style={styles.separator} />;

interface ReviewCountProps extends Omit<Rating, "reviewRating"> {
  /** Of the link. */
  color: ColorToken;
}

function ReviewCount({ reviewCount, onPressReviews, size, color }: ReviewCountProps) {
  const label = useIntl().formatMessage({ id: "common.reviews" }, { count: reviewCount });
  if (!onPressReviews) return <DSText typo={size === "small" ? "body4_focus" : "title6"}>{label}</DSText>;
  return <DSLink label={label} size={size} color={color} onPress={onPressReviews} style={styles.reviews} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  score: { flexDirection: "row", alignItems: "center", gap: 4 },
  separator: { width: 1, height: 15, backgroundColor: colors.shadowBlack20 },
  square: { width: 34, height: 34, borderRadius: 8, alignItems: "center", justifyContent: "center" },
  reviews: { flexShrink: 1 },
  alert: { marginLeft: "auto" },
});
