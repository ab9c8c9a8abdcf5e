import { zodResolver } from "@hookform/resolvers/zod";
import { router, useNavigation } from "expo-router";
import { useRef, useState } from "react";
import { useForm } from "react-hook-form";

import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import type { ReservationReviewDTO } from "@/api/schemas/bookings";
import { useOneAtATime } from "@/hooks";

import { getInvitation } from "./getInvitation";
import { publishReview, type PublishingProgress } from "./publishReview";
import { CRITERIA, reviewSchema, type ReviewValues } from "./reviewSchema";
import { tellPublished, tellPublishingFailure } from "./tellOutcome";

/** What the guest answers, and its way to the server. */
export function useReviewForm(reviewUuid: string, review: ReservationReviewDTO) {
  const navigation = useNavigation();
  const { control, formState, handleSubmit } = useForm<ReviewValues>({
    resolver: zodResolver(reviewSchema),
    mode: "onChange",
    defaultValues: {
      guestFirstName: review.bookingGuestFirstName ?? "",
      guestLastName: review.bookingGuestLastName ?? "",
      recommendationRating: 0,
      checkinRating: 0,
      staffRating: 0,
      roomCleanlinessRating: 0,
      hotelFacilitiesRating: 0,
      valueForMoneyRating: 0,
      promoterRating: 0,
      guestComment: "",
      showsFirstName: true,
    },
  });
  const progress = useRef<PublishingProgress>({ hasReview: false, mayHaveReview: false });
  const [isKept, setKept] = useState(false);
  const { isBusy, run } = useOneAtATime();

  async function publish(values: ReviewValues): Promise<void> {
    const { bookingUuid, hotelId, hotelSlug } = review;
    try {
      await publishReview({ reviewUuid, bookingUuid }, values, progress.current);
    } catch (error) {
      setKept(progress.current.hasReview);
      tellPublishingFailure(error);
      return;
    }
    void createTaggingPlan().sendRateTag({
      ratingValue: getRatingValue(values),
      reviewId: reviewUuid,
      hotelId,
      hotelSlug,
    });
    const invitation = await getInvitation({
      reviewUuid,
      name: [review.bookingGuestFirstName, review.bookingGuestLastName].filter(Boolean).join(" "),
      email: review.bookingGuestEmail ?? "",
      rating: values.recommendationRating,
      comment: values.guestComment || undefined,
    });
    // The thanks lie over the bookings: however they are closed, no form is left that could do nothing more. Guests who
    // have gone elsewhere meanwhile stay there.
    if (navigation.isFocused()) router.dismissTo("/(tabs)/reservations");
    tellPublished(invitation);
  }

  return {
    control,
    isValid: formState.isValid,
    isPublishing: isBusy,
    /** The server has the review, but not yet the answer about the brand. */
    isKept,
    submit: () => void run(handleSubmit(publish)),
  };
}

/** The marketing services know it as a ninth of all answers. */
const getRatingValue = (values: ReviewValues): number =>
  CRITERIA.reduce((sum, criterion) => sum + values[criterion], values.recommendationRating) / 9;
