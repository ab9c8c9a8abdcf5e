import { useState } from "react";

import { HotelDetailsReviews } from "@/screens/hotel/sections/reviews/HotelDetailsReviews";
import { HotelTopReviews } from "@/screens/hotel/sections/reviews/HotelTopReviews";

import { Example } from "../kit/Example";
import { reviews, reviewSummary } from "../kit/sampleHotelPage";

export const title = "Hotel page: reviews";

const ignore = () => {};
const LOADED = { refetch: ignore, isFetchingNextPage: false, isFetchNextPageError: false };

export default function HotelReviewsPage() {
  const [pages, setPages] = useState(1);
  return (
    <>
      <Example isFullWidth title={`${pages} of three pages loaded`}>
        <HotelDetailsReviews
          hotelReview={reviewSummary}
          globalAverageRating={4.5}
          reviewCount={60}
          reviews={reviews(pages * 10)}
          reviewLoad={{ status: "success", ...LOADED }}
          onFetchMoreReviews={() => setPages(Math.min(pages + 1, 3))}
        />
      </Example>
      <Example isFullWidth title="Three reviews, one with a comment; a score without wording">
        <HotelDetailsReviews
          hotelReview={{ ...reviewSummary, count: 3, globalAverageRating: 3.4, acceptedReviewsCount: 0 }}
          globalAverageRating={3.4}
          reviewCount={3}
          reviews={reviews(1)}
          reviewLoad={{ status: "success", ...LOADED }}
          onFetchMoreReviews={ignore}
        />
      </Example>
      <Example isFullWidth title="Reviews that didn't load">
        <HotelDetailsReviews
          hotelReview={reviewSummary}
          globalAverageRating={4.5}
          reviewCount={60}
          reviews={[]}
          reviewLoad={{ status: "error", ...LOADED }}
          onFetchMoreReviews={ignore}
        />
      </Example>
      <Example isFullWidth title="The best of them, for the top of the page; of one; of none">
        <HotelTopReviews reviews={reviews(10)} />
        <HotelTopReviews reviews={reviews(1)} />
        <HotelTopReviews reviews={[]} />
      </Example>
    </>
  );
}
