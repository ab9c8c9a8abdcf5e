import { z } from "zod";

/** 0 is no answer. */
const upTo = (highest: number) => z.number().min(1, "common.field.required").max(highest);

export const LONGEST_COMMENT = 400;

export const reviewSchema = z.object({
  guestFirstName: z.string(),
  guestLastName: z.string(),
  /** The hotel as a whole. */
  recommendationRating: upTo(10),
  checkinRating: upTo(5),
  staffRating: upTo(5),
  roomCleanlinessRating: upTo(5),
  hotelFacilitiesRating: upTo(5),
  valueForMoneyRating: upTo(5),
  /** Whether the guest recommends the brand, which may stay open. */
  promoterRating: z.number().max(10),
  guestComment: z.string().max(LONGEST_COMMENT, "review.resume.error"),
  /** With the comment, in place of "Anonymous". */
  showsFirstName: z.boolean(),
});

export type ReviewValues = z.infer<typeof reviewSchema>;

/** In the order of the questions. */
export const CRITERIA = [
  "checkinRating",
  "staffRating",
  "roomCleanlinessRating",
  "hotelFacilitiesRating",
  "valueForMoneyRating",
] as const;
