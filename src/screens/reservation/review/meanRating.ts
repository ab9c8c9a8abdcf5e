import type { MessageId } from "@/i18n/messages/en";

const LABELS: readonly MessageId[] = [
  "hotel.reviews.rating.terrible",
  "hotel.reviews.rating.terrible",
  "hotel.reviews.rating.poor",
  "hotel.reviews.rating.average",
  "hotel.reviews.rating.good",
  "hotel.reviews.rating.excellent",
];

/** What answers from 1 to 5 amount to; one that isn't given yet counts 0. */
export function getMeanRating(ratings: readonly number[]): { mean: number; label: MessageId } {
  const sum = ratings.reduce((soFar, rating) => soFar + rating, 0);
  const mean = Math.round(sum / ratings.length);
  return { mean, label: LABELS[mean]! };
}
