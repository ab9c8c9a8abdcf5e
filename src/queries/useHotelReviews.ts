import { useInfiniteQuery } from "@tanstack/react-query";

import { listHotelReviews } from "@/api/hotels/listHotelReviews";
import type { ListHotelReviewsOutput } from "@/api/schemas/hotelPage";

import type { PagedHookOptions } from "./hookOptions";
import { nextPage } from "./nextPage";

export function useHotelReviews(id: number, options?: PagedHookOptions<ListHotelReviewsOutput>) {
  return useInfiniteQuery({
    queryKey: ["hotel-reviews", id],
    queryFn: ({ pageParam }) => listHotelReviews({ id, params: { page: pageParam } }),
    initialPageParam: 1,
    getNextPageParam: nextPage,
    ...options,
  });
}
