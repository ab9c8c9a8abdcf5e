import type { EquipmentDTO, OpeningInformationDTO } from "@/api/schemas/equipment";
import type { HotelSpecificConditionsDTO } from "@/api/schemas/hotelConditions";
import { HOTEL_AMENITIES } from "@/constants/hotelAmenities";
import type { ReviewSummary, UserReview } from "@/screens/hotel/sections/reviews/useReviews";

export const money = (amount: number, currency = "EUR") => ({
  amount: Math.round(amount * 100),
  subunitDivisor: 100,
  currency,
});

export const noConditions: HotelSpecificConditionsDTO = {
  id: 1,
  isIdCardRequested: false,
  ageRestriction: 0,
  isCreditCardRequested: false,
  isCashRefused: null,
  isCheckRefused: false,
  hasDeposit: false,
  depositType: null,
  depositAmountType: null,
  depositAmount: [],
  depositPercentage: null,
  hasSafetyMeasures: false,
  smokingInformation: "hidden",
  isSgClean: false,
  isMobilePaymentRefused: false,
  isChildPolicy: false,
  maxNumberOfFreeChild: null,
  minChildAge: null,
  maxChildAge: null,
  minimumAgeToBeAnAdult: null,
  babyCot: "",
  extraBed: "",
  adultOnlyHotel: false,
  petsNotAllowed: false,
  translation: "",
};

export const allConditions: HotelSpecificConditionsDTO = {
  ...noConditions,
  isIdCardRequested: true,
  ageRestriction: 18,
  isCreditCardRequested: true,
  isCashRefused: true,
  isCheckRefused: true,
  hasDeposit: true,
  depositType: "requested_with_cc_with_amount",
  depositAmountType: "value",
  depositAmount: money(120.5),
  smokingInformation: "not-authorized",
  isMobilePaymentRefused: true,
  isChildPolicy: true,
  maxNumberOfFreeChild: 1,
  minChildAge: 0,
  maxChildAge: 6,
  minimumAgeToBeAnAdult: 12,
  babyCot: "offered",
  extraBed: "not-offered",
  adultOnlyHotel: true,
  petsNotAllowed: true,
  translation:
    '<p class="note">The entrance is in the courtyard &mdash; ring <b>twice</b>.</p><p>Quiet hours from 14:00.</p>',
};

const day = (info: Partial<OpeningInformationDTO>): OpeningInformationDTO => ({
  closed: false,
  openAllDay: false,
  open24Hours: false,
  openingHours: null,
  ...info,
});

const week = [
  day({ closed: true }),
  day({ openAllDay: true }),
  day({ open24Hours: true }),
  ...Array.from({ length: 4 }, () =>
    day({
      openingHours: [
        { start: "15:00", end: "22:00" },
        { start: "07:00", end: "13:00" },
      ],
    }),
  ),
];

const summer = { startDate: "2026-07-01", endDate: "2026-08-31" };
/** A day on which what closes in summer is closed. */
export const summerDay = "2026-08-15";

/** Nine pieces, with every kind of charge, hours and closure among them. */
export const equipments: EquipmentDTO[] = HOTEL_AMENITIES.slice(0, 9).map(({ id, label }, position) => ({
  position,
  id,
  name: label,
  icon: "spa.svg",
  displayNames: label.replace("hotel-amenity.", "").replaceAll("-", " "),
  price: position === 1 ? money(24.9) : null,
  isCharged: position === 2,
  isAssociatedToRatePlan: position < 4,
  openingClosingHours:
    position < 2
      ? {
          specialClosure: position === 0 ? { reason: "UNDER-REFURBISHMENT", ...summer } : null,
          openingInformation: week,
        }
      : null,
  types: null,
  seasonalClosure: position < 2 ? summer : null,
}));

export const noTaxes = { exclusiveTaxesAndFees: [], inclusiveTaxesAndFees: [] };

export const usTaxes = {
  exclusiveTaxesAndFees: [
    { name: "hotel.taxesAndFees.sales_tax", percentage: 8.875, unit: false },
    { name: "hotel.taxesAndFees.resort_fee", price: money(35, "USD"), unit: true, hotelFees: true },
    { name: "hotel.taxesAndFees.municipal_and_regional_district_tax", price: money(3.5, "USD"), unit: false },
    { name: "hotel.taxesAndFees.fee_of_tomorrow", price: money(2, "USD"), unit: false },
  ],
  inclusiveTaxesAndFees: [],
};

export const reviewSummary: ReviewSummary = {
  checkinAverageRating: 4.7,
  globalAverageRating: 4.5,
  hotelFacilitiesAverageRating: 0,
  locationAverageRating: 4.8,
  roomCleanlinessAverageRating: 5,
  roomQualityAverageRating: 4.2,
  roomQuietnessAverageRating: 3.9,
  valueForMoneyAverageRating: 4.1,
  staffAverageRating: 3.4,
  count: 60,
  acceptedReviewsCount: 24,
  tier: 1,
};

const COMMENTS = [
  "Quiet room, a warm welcome and the pool nearly to ourselves. We'll be back on the next rainy afternoon.",
  "Good.",
  "Perfect between two trains: the room was ready on time, the desk is large, the coffee is good, and nobody minded that we stayed in the lounge until our train left. The shower alone is worth the detour, and the view over the roofs made us forget that we had only come to sleep for two hours.",
];

export const reviews = (count: number): UserReview[] =>
  Array.from({ length: count }, (_, index) => ({
    date: `2026-0${(index % 9) + 1}-12T10:12:00+00:00`,
    rating: [5, 3, 4, 1][index % 4]!,
    guestFirstName: index % 5 === 2 ? null : (["Élodie", "Maximilian-Alexander", "Jan"][index % 3] ?? null),
    guestLastName: "B.",
    guestComment: COMMENTS[index % 3]!,
  }));
