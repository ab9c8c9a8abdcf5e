import { lazy, Suspense } from "react";

/** Few launches come to it. */
const ReservationReviewScreen = lazy(async () => ({
  default: (await import("@/screens/reservation/review/ReservationReviewScreen")).ReservationReviewScreen,
}));

export default function ReservationReview() {
  return (
    <Suspense>
      <ReservationReviewScreen />
    </Suspense>
  );
}
