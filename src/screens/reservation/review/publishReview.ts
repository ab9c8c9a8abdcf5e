import { addReservationReview } from "@/api/reviews/addReservationReview";
import { addReservationReviewPromoterScore } from "@/api/reviews/addReservationReviewPromoterScore";
import { getReservationReview } from "@/api/reviews/getReservationReview";
import { captureSentryError } from "@/errors/captureSentryError";
import { getFailureKind } from "@/errors/getFailureKind";
import { queryClient } from "@/queries";
import { readAfterFailure, sendChange, UNTIL_ASKED_AGAIN } from "@/queries/readAfterFailure";
import { detailBookingKey } from "@/queries/useDetailBooking";
import { changeBooking } from "@/services/bookings/changeBooking";

import type { ReviewValues } from "./reviewSchema";

/** What earlier attempts of the same form have come to. */
export interface PublishingProgress {
  /** The server has the review. */
  hasReview: boolean;
  /** An attempt got no answer: the server may have the review all the same. */
  mayHaveReview: boolean;
}

interface ReviewIds {
  reviewUuid: string;
  bookingUuid: string;
}

/** Sends what the server doesn't have yet. Rejects when something that it may still take is missing afterwards. */
export async function publishReview(
  ids: ReviewIds,
  values: ReviewValues,
  progress: PublishingProgress,
): Promise<void> {
  if (!progress.hasReview) await sendReview(ids, values, progress);
  if (values.promoterRating > 0) await sendPromoterScore(ids.reviewUuid, values.promoterRating);
}

async function sendReview(
  { reviewUuid, bookingUuid }: ReviewIds,
  { promoterRating, showsFirstName, guestFirstName, guestComment, ...data }: ReviewValues,
  progress: PublishingProgress,
): Promise<void> {
  const send = () =>
    addReservationReview({
      uuid: reviewUuid,
      data: {
        ...data,
        guestFirstName: showsFirstName ? guestFirstName : "",
        guestComment: guestComment || undefined,
      },
    }).catch((error: unknown) => {
      if (getFailureKind(error) !== "refused") progress.mayHaveReview = true;
      throw error;
    });
  // A stay that has its review waits for none.
  await changeBooking<unknown>(bookingUuid, send, (booking) =>
    progress.mayHaveReview && booking.reviewUuid !== reviewUuid ? "sent" : undefined,
  );
  progress.hasReview = true;
  // Its page no longer offers a review.
  void queryClient.invalidateQueries({ queryKey: [...detailBookingKey, bookingUuid] });
}

async function sendPromoterScore(uuid: string, score: number): Promise<void> {
  try {
    await sendChange(() => addReservationReviewPromoterScore({ uuid, data: { score } }), UNTIL_ASKED_AGAIN);
  } catch (error) {
    // The guest has published a review, and needn't answer for a question that was optional.
    if (getFailureKind(error) === "refused")
      return captureSentryError(error, "Sending the score of the brand");
    const read = () => getReservationReview({ uuid });
    const review = await readAfterFailure(error, read, (now) => now.hasCustomerPromoterScore === true).catch(
      () => null,
    );
    if (!review?.hasCustomerPromoterScore) throw error;
  }
}
