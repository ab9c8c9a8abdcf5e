import type { MessageId } from "./messages/en";

/** What a rating out of 5 is called; the empty text for one below the scale. */
export function formatReviewFromRating(rating: number): MessageId | "" {
  if (rating > 4) return "hotel.reviews.rating.excellent";
  if (rating > 3) return "hotel.reviews.rating.good";
  if (rating > 2) return "hotel.reviews.global.rating.mediocre";
  if (rating >= 1) return "hotel.reviews.rating.terrible";
  return "";
}
