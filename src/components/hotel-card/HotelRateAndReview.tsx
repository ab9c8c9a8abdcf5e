import { CardRating, HotelPageRating, ReviewsSectionRating, type Rating } from "./ratingLooks";

export { getRatingWording } from "./ratingLooks";

interface HotelRateAndReviewProps extends Partial<Rating> {
  /** On the hotel page the score stands in a square, with its wording. */
  isFromHotelScreen?: boolean;
  /** There, in the reviews section, the wording stands alone. */
  isFromSectionReviewsHotelScreen?: boolean;
  /** Of that section's information icon. */
  onPressAlert?: () => void;
}

/** Fewer than three reviews say nothing of a hotel. */
export const hasEnoughReviews = (count: number | undefined): count is number => (count ?? 0) >= 3;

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
  if (!hasEnoughReviews(reviewCount)) return null;
  const rating = { reviewRating, reviewCount, onPressReviews, size };
  if (isFromSectionReviewsHotelScreen)
    return <ReviewsSectionRating {...rating} onPressAlert={onPressAlert} />;
  return isFromHotelScreen ? <HotelPageRating {...rating} /> : <CardRating {...rating} />;
}
