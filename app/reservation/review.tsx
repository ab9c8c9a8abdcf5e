import { lazy, Suspense } from "react";

import { loadLate } from "@/components/loadLate";

/** Few launches come to it. */
const ReservationReviewScreen = lazy(async () => ({
  default: (await loadLate(() => import("@/screens/reservation/review/ReservationReviewScreen")))
    .ReservationReviewScreen,
}));

export default function ReservationReview() {
  return (
    <Suspense>
      <ReservationReviewScreen />
    </Suspense>
  );
}
