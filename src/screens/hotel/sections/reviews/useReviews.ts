import { logHotelPageRatingsLoadMore } from "@/analytics/events/catalogue";
import type { HotelDTO } from "@/api/schemas/hotel";
import type { ListHotelReviewsOutput } from "@/api/schemas/hotelPage";
import { UNNAMED_GUEST } from "@/design-system/display/personColors";
import { failsSoon, useHotelReviews } from "@/queries";

export type ReviewSummary = NonNullable<HotelDTO["review"]>;
export type UserReview = ListHotelReviewsOutput["reviews"][number];

/** Whether there are reviews to show yet, with the way to ask again, and how it stands with the next ones. */
export interface ReviewLoad {
  status: "pending" | "error" | "success";
  refetch: () => unknown;
  isFetchingNextPage: boolean;
  isFetchNextPageError: boolean;
}

export interface BestRating {
  /** Of the summary's field. */
  key: string;
  value: number;
}

const NO_QUESTIONS = ["count", "reviews", "globalAverageRating"];

/** The question to which the guests gave the best answer; the first of equals. */
export function getBestRating(summary: ReviewSummary | null | undefined): BestRating | undefined {
  let best: BestRating | undefined;
  for (const [key, value] of Object.entries(summary ?? {})) {
    if (NO_QUESTIONS.includes(key) || typeof value !== "number") continue;
    if (!best || value > best.value) best = { key, value };
  }
  return best;
}

/** A hotel's reviews, page by page. */
export function useReviews(hotelId: number, summary: ReviewSummary | null | undefined) {
  const reviews = useHotelReviews(hotelId, {
    ...failsSoon,
    meta: { errorMessage: "Error while fetching hotel reviews" },
  });
  const { data, status, refetch, hasNextPage, isFetchingNextPage, isFetchNextPageError, fetchNextPage } =
    reviews;

  function onFetchMoreReviews() {
    // Two lists ask for more; the second request would cancel the first.
    if (!hasNextPage || isFetchingNextPage) return;
    logHotelPageRatingsLoadMore();
    void fetchNextPage();
  }

  return {
    reviews,
    reviewLoad: { status, refetch, isFetchingNextPage, isFetchNextPageError },
    userReviews: joinPages(data?.pages),
    bestRating: getBestRating(summary),
    onFetchMoreReviews,
  };
}

export const joinPages = (pages: readonly ListHotelReviewsOutput[] | undefined): UserReview[] =>
  (pages ?? [])
    .flatMap((page) => page?.reviews ?? [])
    .filter(Boolean)
    .map((review) =>
      review.guestFirstName === UNNAMED_GUEST ? { ...review, guestFirstName: null } : review,
    );
