/** The hotel page's record. */
import type { HighLightDTO, HotelDTO } from "@/api/schemas/hotel";
import type { HotelSpecificConditionsDTO } from "@/api/schemas/hotelConditions";

import type { RequestContext } from "../context";
import { hotelCardOf } from "./cards";
import { hotelEquipment } from "./equipment";
import { price } from "./money";
import { policyRows, prepaymentOf, taxesOf } from "./prices";
import { happens, hash, pick, wholeBetween } from "./random";
import { themesOf } from "./ratePlans";
import { reviewSummary } from "./reviews";
import { offerOf } from "./sales";
import { COUNTRIES } from "./seed/countries";
import type { Hotel } from "./seed/hotels";
import { CLOSINGS, CONDITIONS, DIRECTIONS, HIGHLIGHTS, OPENINGS } from "./texts/hotel";
import { LUMIVALE_THEMES } from "./texts/lumivale";
import { nameIn, say } from "./texts/say";

const CARDS = ["Visa", "Mastercard", "American Express"];
const WEB_LOCALES = [
  "en-us",
  "en-gb",
  "fr-fr",
  "de-de",
  "es-es",
  "it-it",
  "nl-nl",
  "pt-br",
  "zh-sg",
  "ko-kr",
  "tr-tr",
];

type Deposit = Pick<
  HotelSpecificConditionsDTO,
  "hasDeposit" | "depositType" | "depositAmountType" | "depositAmount" | "depositPercentage"
>;

function depositOf(hotel: Hotel, { currency }: RequestContext): Deposit {
  const none = {
    hasDeposit: false,
    depositType: null,
    depositAmountType: null,
    depositAmount: [],
    depositPercentage: null,
  };
  switch (hash("deposit", hotel.id) % 6) {
    case 0:
      return { ...none, depositType: "none" };
    case 1: {
      const depositAmount = price(5000, currency);
      return {
        ...none,
        hasDeposit: true,
        depositType: "requested_with_cc_with_amount",
        depositAmountType: "value",
        depositAmount,
      };
    }
    case 2:
      return {
        ...none,
        hasDeposit: true,
        depositType: "requested_with_cash_or_cc_with_amount",
        depositAmountType: "percent",
        depositPercentage: 0.3,
      };
    default:
      return none;
  }
}

export function conditionsOf(hotel: Hotel, context: RequestContext): HotelSpecificConditionsDTO {
  const { id, stars, city } = hotel;
  const is = (share: number, what: string) => happens(share, what, id);
  const hasChildPolicy = is(0.4, "child policy");
  const ownText = is(0.5, "own text") ? say(pick(CONDITIONS, "conditions", id), context.language) : "";
  return {
    id,
    isIdCardRequested: is(0.85, "id card"),
    ageRestriction: is(0.7, "age") ? (city.country === "US" ? 21 : 18) : 0,
    creditCards: CARDS.slice(0, wholeBetween(2, 3, "cards", id)).map((name) => {
      return { name, logoUrl: `/cards/${name.toLowerCase().replace(" ", "-")}.png` };
    }),
    isCreditCardRequested: is(0.35, "card"),
    isCashRefused: hotel.refusesCash,
    isCheckRefused: is(0.5, "cheque"),
    ...depositOf(hotel, context),
    hasSafetyMeasures: false,
    smokingInformation: is(0.7, "smoking") ? "not-authorized" : "hidden",
    isSgClean: city.country === "SG" && is(0.6, "clean"),
    isMobilePaymentRefused: is(0.1, "mobile payment"),
    isChildPolicy: hasChildPolicy,
    maxNumberOfFreeChild: hasChildPolicy ? 1 : null,
    minChildAge: hasChildPolicy ? 0 : null,
    maxChildAge: hasChildPolicy ? 6 : null,
    minimumAgeToBeAnAdult: hasChildPolicy ? 12 : null,
    babyCot: is(0.55, "cot") ? "offered" : "not-offered",
    extraBed: is(0.3, "extra bed") ? "offered" : "not-offered",
    adultOnlyHotel: stars >= 4 && !hasChildPolicy && is(0.08, "adults"),
    petsNotAllowed: !hotel.amenities.includes(2956),
    translation: ownText,
  };
}

const highlightsOf = (hotel: Hotel, { language }: RequestContext): HighLightDTO[] =>
  [...hotel.amenities, 0]
    .filter((id) => id in HIGHLIGHTS)
    .slice(0, 4)
    .map((id, position) => {
      const { icon, segment, text } = HIGHLIGHTS[id]!;
      return {
        id,
        category: segment,
        position,
        icon: `highlights/${icon}.png`,
        translations: say(text, language),
        segment,
      };
    });

function descriptionOf(hotel: Hotel, { language }: RequestContext): string {
  const values = { name: hotel.name, district: hotel.district.name, city: nameIn(hotel.city, language) };
  const opening = say(pick(OPENINGS, "opening", hotel.id), language, values);
  return `<p>${opening}</p><p>${say(pick(CLOSINGS, "closing", hotel.id), language)}</p>`;
}

/** The page says nothing about a day: its prices are the hotel's usual ones. */
export function hotelPage(hotel: Hotel, context: RequestContext): HotelDTO {
  const { offerAvailabilities: _, isGiftCardEnabled, ...card } = hotelCardOf(hotel, offerOf(hotel), context);
  const country = COUNTRIES[hotel.city.country]!;
  const taxes = taxesOf(hotel, context);
  const sales = offerOf(hotel);
  const themes = new Set(sales.flatMap((sale) => (sale.family === "lumivale" ? sale.experience.themes : [])));
  const minutes = wholeBetween(2, 9, "walk", hotel.id);
  const review = reviewSummary(hotel);
  const rows = policyRows(hotel);
  return {
    ...card,
    address: hotel.address,
    postalCode: hotel.postalCode,
    description: descriptionOf(hotel, context),
    direction: say(DIRECTIONS, context.language, { minutes, district: hotel.district.name }),
    equipments: hotelEquipment(hotel, context),
    isGiftCardEnabled,
    exclusiveTaxesAndFees: taxes.exclusive,
    inclusiveTaxesAndFees: taxes.inclusive,
    review,
    reassurances: {
      freeCancellation: rows.some(({ cancellation }) => cancellation === "free-cancellation"),
      needPrepayment: prepaymentOf(hotel) !== "none",
      isOnRequest: hotel.isOnRequest,
    },
    canonicalUrls: Object.fromEntries(
      WEB_LOCALES.map((locale) => [locale, `https://www.zelmor.example/${locale}/hotels/${hotel.slug}`]),
    ),
    highlights: highlightsOf(hotel, context),
    specificConditions: conditionsOf(hotel, context),
    aggregations: {
      zelmor: { count: sales.filter(({ family }) => family === "room").length },
      daycation: { count: 0 },
      staycation: { count: 0 },
    },
    timezone: hotel.city.timezone ?? country.timezone,
    countrySlug: country.slug,
    dayCommission: 0,
    isTest: false,
    lumivaleOfferThematics: themesOf(
      LUMIVALE_THEMES.filter(({ id }) => themes.has(id)).map(({ id }) => id),
      context,
    ),
    thematics: [],
    isConnectivity: false,
    cancellationPolicy: rows.map(({ key, payment, cancellation, hours }) => ({
      uuid: `${hotel.id}-${key}`,
      paymentType: payment,
      offerCancellationPolicy: { enabled: cancellation !== "none", timeLimit: hours ?? null },
    })),
  };
}
