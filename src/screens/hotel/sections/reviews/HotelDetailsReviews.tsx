import { FlatList, StyleSheet, View } from "react-native";

import { HotelRateAndReview } from "@/components/hotel-card/HotelRateAndReview";
import { LegalSliderModal } from "@/components/legal/LegalSliderModal";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSText } from "@/design-system/text/DSText";
import { useDisclosure } from "@/hooks";
import { useIntl } from "@/i18n/intl";

import { Section, SIDE_SPACE } from "../Section";
import { HotelReviewModal } from "./HotelReviewModal";
import { ReviewCard } from "./ReviewCard";
import type { ReviewLoad, ReviewSummary, UserReview } from "./useReviews";

interface HotelDetailsReviewsProps {
  hotelReview: ReviewSummary;
  globalAverageRating: number;
  reviewCount: number;
  /** Those loaded so far. */
  reviews: readonly UserReview[];
  reviewLoad: ReviewLoad;
  onFetchMoreReviews: () => void;
}

const MOST_CARDS = 10;

export function HotelDetailsReviews({
  hotelReview,
  globalAverageRating,
  reviewCount,
  reviews,
  reviewLoad,
  onFetchMoreReviews,
}: HotelDetailsReviewsProps) {
  const { formatMessage } = useIntl();
  const allReviews = useDisclosure();
  const terms = useDisclosure();
  return (
    <Section tab="REVIEWS" title={formatMessage({ id: "hotel.reviews.title" })}>
      {!!globalAverageRating && (
        <DSText typo="headline" style={styles.score}>{`${globalAverageRating}/5`}</DSText>
      )}
      <HotelRateAndReview
        isFromSectionReviewsHotelScreen
        reviewCount={reviewCount}
        reviewRating={globalAverageRating}
        onPressReviews={allReviews.open}
        onPressAlert={terms.open}
      />
      {reviews.length > 0 && (
        <FlatList
          horizontal
          data={reviews.slice(0, MOST_CARDS)}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => <ReviewCard review={item} />}
          initialNumToRender={2}
          ItemSeparatorComponent={Gap}
          onEndReached={onFetchMoreReviews}
          onEndReachedThreshold={0.5}
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          contentContainerStyle={styles.cards}
        />
      )}
      <DSButton
        variant="outlined"
        label={formatMessage({ id: "hotel.reviews.see.more" })}
        onPress={allReviews.open}
        style={styles.button}
      />
      <LegalSliderModal isVisible={terms.isOpen} type="terms" onClose={terms.close} />
      <HotelReviewModal
        isVisible={allReviews.isOpen}
        onClose={allReviews.close}
        reviews={reviews}
        reviewLoad={reviewLoad}
        hotelReview={hotelReview}
        onFetchMoreReviews={onFetchMoreReviews}
      />
    </Section>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  score: { marginBottom: 8 },
  strip: { marginHorizontal: -SIDE_SPACE },
  // Room for the cards' shadows, which the list would cut off.
  cards: { paddingHorizontal: SIDE_SPACE, paddingTop: 20, paddingBottom: 12 },
  gap: { width: 16 },
  button: { marginTop: 16 },
});
