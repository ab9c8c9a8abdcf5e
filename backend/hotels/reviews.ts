/** What guests say about a hotel. */
import type { HotelDTO } from "@/api/schemas/hotel";
import type { ListHotelReviewsOutput } from "@/api/schemas/hotelPage";

import { addDays } from "./dates";
import { between, fraction, hash, pick, wholeBetween } from "./random";
import { COUNTRIES } from "./seed/countries";
import type { Hotel } from "./seed/hotels";
import { COMMENTS, GUESTS } from "./texts/reviews";

const PER_PAGE = 10;
const round = (value: number) => Math.round(value * 10) / 10;

/** The hotel's average varies by up to half a point from one question to the next. */
const average = (hotel: Hotel, question: string) =>
  round(Math.min(5, Math.max(1, hotel.rating + between(-0.5, 0.5, question, hotel.id))));

export function reviewSummary(hotel: Hotel): HotelDTO["review"] {
  if (hotel.reviewCount === 0) return undefined;
  return {
    checkinAverageRating: average(hotel, "checkin"),
    globalAverageRating: hotel.rating,
    hotelFacilitiesAverageRating: average(hotel, "facilities"),
    locationAverageRating: average(hotel, "location"),
    roomCleanlinessAverageRating: average(hotel, "cleanliness"),
    roomQualityAverageRating: average(hotel, "room"),
    roomQuietnessAverageRating: average(hotel, "quietness"),
    valueForMoneyAverageRating: average(hotel, "value"),
    staffAverageRating: average(hotel, "staff"),
    count: hotel.reviewCount,
    acceptedReviewsCount: hotel.reviewCount,
    tier: hotel.rating >= 4.5 ? 1 : 2,
  };
}

function review(hotel: Hotel, index: number, today: string): ListHotelReviewsOutput["reviews"][number] {
  const seed = [hotel.id, index];
  const guestLanguage = pick(COUNTRIES[hotel.city.country]!.guests, "guest", ...seed);
  const { firstNames, initials } = GUESTS[guestLanguage] ?? GUESTS.en!;
  const rating = Math.min(5, Math.max(1, Math.round(hotel.rating + between(-1.2, 0.9, "mood", ...seed))));
  const comments = (COMMENTS[guestLanguage] ?? COMMENTS.en!)[
    rating >= 5 ? "delighted" : rating === 4 ? "pleased" : "disappointed"
  ];
  // Neighbouring reviews never say the same.
  const comment = comments[(hash("first comment", hotel.id) + index) % comments.length]!;
  const daysAgo = Math.round(((index + fraction("day", ...seed)) * 540) / Math.max(hotel.reviewCount, 20));
  return {
    date: `${addDays(today, -2 - daysAgo)}T${String(wholeBetween(8, 21, "hour", ...seed)).padStart(2, "0")}:12:00+00:00`,
    rating,
    guestFirstName: fraction("anonymous", ...seed) < 0.08 ? "Anonyme" : pick(firstNames, "name", ...seed),
    guestLastName: `${initials[hash("initial", ...seed) % initials.length]}.`,
    guestComment: comment,
  };
}

/** Newest first. */
export function reviewPage(hotel: Hotel, page: number, today: string): ListHotelReviewsOutput {
  const total = hotel.reviewCount;
  const first = (page - 1) * PER_PAGE;
  const indices = Array.from(
    { length: Math.max(0, Math.min(PER_PAGE, total - first)) },
    (_, offset) => first + offset,
  );
  return {
    globalAverageRating: hotel.rating,
    count: hotel.reviewCount,
    reviews: indices.map((index) => review(hotel, index, today)),
    pagination: { page, total, itemsPerPage: PER_PAGE, lastPage: Math.ceil(total / PER_PAGE) },
  };
}
