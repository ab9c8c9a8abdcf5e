import { getMeanRating } from "./meanRating";

test.each([
  [[5, 5, 5, 5, 4], 5, "excellent"],
  [[4, 4, 4, 4, 4], 4, "good"],
  [[5, 5, 0, 0, 0], 2, "poor"],
  [[0, 0, 0, 0, 0], 0, "terrible"],
])("%j is %i, %s", (ratings, mean, label) => {
  expect(getMeanRating(ratings)).toEqual({ mean, label: `hotel.reviews.rating.${label}` });
});
