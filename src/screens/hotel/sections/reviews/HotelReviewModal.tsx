import { FlatList, StyleSheet, View } from "react-native";

import { HotelRateAndReview } from "@/components/hotel-card/HotelRateAndReview";
import { NextPageFooter } from "@/components/NextPageFooter";
import { FailurePage } from "@/components/pages/FailurePage";
import { DotLoader } from "@/design-system/display/DotLoader";
import { DSModalCustom } from "@/design-system/modals/DSModalCustom";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { toCapitals } from "@/i18n/capitals";
import { useIntl } from "@/i18n/intl";

import { SIDE_SPACE } from "../Section";
import { RatingRange, type RatingRangeItem } from "./Rating";
import type { ReviewLoad, ReviewSummary, UserReview } from "./useReviews";
import { UserReviewItem } from "./UserReviewItem";

interface HotelReviewModalProps {
  isVisible: boolean;
  onClose: () => void;
  reviews: readonly UserReview[];
  reviewLoad: ReviewLoad;
  hotelReview: ReviewSummary;
  onFetchMoreReviews: () => void;
}

/** What the guests said of the hotel: their answers in numbers, then every review. */
export function HotelReviewModal({
  isVisible,
  onClose,
  reviews,
  reviewLoad,
  hotelReview,
  onFetchMoreReviews,
}: HotelReviewModalProps) {
  return (
    <DSModalCustom
      label={useIntl().formatMessage({ id: "hotel.reviews.title" })}
      isVisible={isVisible}
      mode="full"
      onClose={onClose}
    >
      <FlatList
        data={reviews}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <UserReviewItem {...item} />}
        ListHeaderComponent={<ReviewNumbers summary={hotelReview} />}
        ListEmptyComponent={<NoReviews {...reviewLoad} />}
        ItemSeparatorComponent={Divider}
        ListFooterComponent={
          reviews.length > 0 ? <NextPageFooter {...reviewLoad} onRetry={onFetchMoreReviews} /> : null
        }
        // Not by itself after a failure: the footer's other height counts as another end.
        onEndReached={reviewLoad.isFetchNextPageError ? undefined : onFetchMoreReviews}
        onEndReachedThreshold={0.5}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </DSModalCustom>
  );
}

function NoReviews({ status, refetch }: ReviewLoad) {
  if (status === "success") return null;
  if (status === "error") return <FailurePage isPart onRetry={() => void refetch()} />;
  return (
    <View style={styles.loading}>
      <DotLoader />
    </View>
  );
}

const Divider = () => <View style={styles.divider} />;

function ReviewNumbers({ summary }: { summary: ReviewSummary }) {
  const intl = useIntl();
  const ranges: RatingRangeItem[] = [
    { label: "checkin", value: summary.checkinAverageRating },
    { label: "roomCleanliness", value: summary.roomCleanlinessAverageRating },
    { label: "staff", value: summary.staffAverageRating },
    { label: "hotelFacilities", value: summary.hotelFacilitiesAverageRating },
  ];
  const answered = ranges.filter(({ value }) => !!value);
  return (
    <View>
      {!!summary.globalAverageRating && <DSText typo="headline">{`${summary.globalAverageRating}/5`}</DSText>}
      <View style={styles.score}>
        <HotelRateAndReview
          isFromSectionReviewsHotelScreen
          reviewCount={summary.count}
          reviewRating={summary.globalAverageRating}
        />
      </View>
      {answered.map((item, index) => (
        <RatingRange key={item.label} item={item} isLast={index === answered.length - 1} />
      ))}
      {!!summary.acceptedReviewsCount && (
        <DSText typo="title5" role="heading">
          {toCapitals(
            intl.formatMessage(
              { id: "hotel.reviews_with_comment.total.count" },
              { count: summary.acceptedReviewsCount },
            ),
            intl.locale,
          )}
        </DSText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: SIDE_SPACE, paddingTop: 12, paddingBottom: 32 },
  score: { marginTop: 8, marginBottom: 28 },
  loading: { alignItems: "center", padding: 32 },
  divider: { height: 1, backgroundColor: colors.shadowBlack10 },
});
