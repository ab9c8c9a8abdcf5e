import type { HotelCardDTO } from "@/api/schemas/hotelCard";

const money = (amount: number, currency = "EUR") => ({ amount: amount * 100, subunitDivisor: 100, currency });

export const pricing = (
  price: number,
  night = price,
  discountPercentage = 0,
  fees = 5,
  currency = "EUR",
) => ({
  minimumOfferPrice: money(price, currency),
  minimumOfferPriceWithoutBookingFees: money(price - fees, currency),
  comparativePrice: money(night, currency),
  maximumBookingFees: money(fees, currency),
  discountPercentage,
  displayOfferPrice: true,
  onlineMaxReductionPercentage: null,
});

const photos = (...names: string[]) =>
  names.map((name, position) => ({
    normal: `/photos/${name}.jpg`,
    position,
    isMain: position === 0,
    isDayPassMain: false,
    assets: [],
    offers: [],
    tags: [],
    equipments: [],
    types: [],
  }));

export const slot = (startHour: string, endHour: string, duration?: number[]) => ({
  startHour,
  endHour,
  duration,
});

export const lumivaleOffer = (name: string, ...addons: string[]) =>
  ({
    id: 1,
    name,
    packagedAddons: addons.map((shortName) => ({ shortName })),
  }) as unknown as HotelCardDTO["featuredLumivaleOffer"];

export const sampleHotel: HotelCardDTO = {
  id: 1,
  type: "default",
  name: "Hôtel Opaline",
  slug: "hotel-opaline",
  city: "Paris",
  countryCode: "FR",
  starRating: 4,
  position: { lon: 2.35, lat: 48.87 },
  photos: photos("room-classic", "pool", "spa", "breakfast", "lobby", "rooftop"),
  review: { globalAverageRating: 4.6, count: 128 },
  searchContextPrepaymentType: "none",
  pricingInformation: pricing(89, 129, 31),
  pricingInformationB: pricing(104, 149, 30),
  showPricesWithoutBookingFees: false,
  isPoolIncluded: false,
  isBookable: true,
  isGiftCardEnabled: true,
  isPromoCodeEnabled: true,
  breadcrumb: [],
  offerAvailabilities: { timeslots: [slot("10:00", "16:00"), slot("14:00", "20:00")] },
};
