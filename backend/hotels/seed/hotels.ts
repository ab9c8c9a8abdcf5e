/** Every hotel of the back end, made once from the cities by repeatable chance. */
import { distance, moved, type Point } from "../geo";
import { between, fraction, happens, pick, wholeBetween } from "../random";
import { amenitiesOf } from "./amenities";
import { CASES } from "./cases";
import { CITIES, RIVERS, type City, type District } from "./cities";
import { COUNTRIES } from "./countries";
import { namesOf, slugOf } from "./names";
import { roomsOf, type Room } from "./rooms";
import { USUAL_SLOTS, type Slot } from "./slots";

export type DaypassKind = "daypool" | "spapass" | "cabana" | "sunbed";

/** Sets of policies under which a hotel sells its rooms. */
export type PolicySet = "payLater" | "samePrice" | "cheaperPrepaid" | "three" | "guarantee" | "prepaid";

/** What a case may fix. */
export interface Traits {
  stars: number;
  rating: number;
  reviewCount: number;
  isNew: boolean;
  slots: Slot[];
  policies: PolicySet;
  /** Booking fees in euro cents, and who collects them. */
  fees: number;
  feesCollector: "zelmor" | "hotel" | undefined;
  showsPricesWithoutFees: boolean;
  /** Percent against the price of a night. */
  discount: number;
  isLumivale: boolean;
  isPoolIncluded: boolean;
  daypasses: DaypassKind[];
  isOnRequest: boolean;
  photoCount: number;
  hasPriceOnCard: boolean;
  hasSlotList: boolean;
  isClosed: boolean;
  /** From when on guests can book; 0: today. */
  opensInDays: number;
  /** Experiences stand beside the rooms even for callers who ask for one list. */
  hasLumivaleList: boolean;
  /** The first results are the most popular; a case may keep a hotel from standing at the top. */
  popularity: number;
}

export type Hotel = Traits &
  Point & {
    id: number;
    slug: string;
    name: string;
    city: City;
    district: District;
    /** Its place among the hotels of its city. */
    index: number;
    address: string;
    postalCode: string;
    /** Six hours around noon in the simplest room, in euro cents. */
    basePrice: number;
    rooms: Room[];
    /** Ids of hotel equipment. */
    amenities: number[];
    addonCategories: number[];
    acceptsPromoCodes: boolean;
    acceptsGiftCards: boolean;
    refusesCash: boolean | null;
    chain: string | null;
    group: string | null;
    superFilters: number[];
    /** Who takes payments online, of the providers that the app knows. */
    onlineProvider: "stripe-connect" | "stripe-issuing" | "adyen";
  };

/** Hotels for which the app knows times of recent bookings; they are spread over the big cities. */
// prettier-ignore
const IDS_WITH_BOOKING_TIMES = [
  10966, 10644, 11100, 15560, 7842, 9529, 14277, 10984, 8782, 9441, 15371, 9318, 16244, 8518, 9759, 16190, 10468, 8520,
  17877, 14300, 13059, 15320, 9658, 10222, 15166, 6843, 8519, 8931, 10220, 16066, 7973, 8113, 14784, 14060, 14442, 10223,
  17049, 11474, 14301, 15165, 11260, 11544, 6562, 16801, 16257, 14308, 11543, 15850, 13135, 17512, 6573, 15922, 16173,
  14324, 11542,
];

/** Logos of these are known to the app. */
const CHAINS = [
  "NOVOTEL",
  "MERCURE",
  "HILTON",
  "CROWNE PLAZA",
  "MOXY",
  "PULLMAN",
  "NH HOTELS",
  "BEST WESTERN PLUS",
];
const GROUPS = ["LOUVRE HOTELS", "THE ASCOTT LIMITED"];

const LUMIVALE_CITIES = ["paris", "london", "singapore"];
const PRICE_BY_STARS = [4000, 4200, 4900, 6500, 9200, 16800];

function keepOffWater(point: Point): Point {
  for (const river of RIVERS) {
    for (const [index, end] of river.entries()) {
      const start = river[index - 1];
      if (!start) continue;
      for (let step = 0; step <= 8; step++) {
        const water = {
          lat: start[0] + ((end[0] - start[0]) * step) / 8,
          lon: start[1] + ((end[1] - start[1]) * step) / 8,
        };
        const metres = distance(point, water);
        if (metres >= 160) continue;
        const stretch = 190 / Math.max(metres, 1);
        return {
          lat: water.lat + (point.lat - water.lat) * stretch,
          lon: water.lon + (point.lon - water.lon) * stretch,
        };
      }
    }
  }
  return point;
}

/** The nearer to the district's middle, the likelier. */
function positionIn(district: District, ...seed: (string | number)[]): Point {
  const angle = between(0, 2 * Math.PI, "angle", ...seed);
  const reach = district.reach * fraction("reach", ...seed) ** 0.6;
  const point = keepOffWater(moved(district, Math.sin(angle) * reach, Math.cos(angle) * reach));
  return { lat: Math.round(point.lat * 1e6) / 1e6, lon: Math.round(point.lon * 1e6) / 1e6 };
}

const starsOf = (...seed: (string | number)[]): number =>
  pick([2, 3, 3, 3, 4, 4, 4, 4, 5, 5], "stars", ...seed);

function usualTraits(city: City, index: number): Traits {
  const seed = [city.key, index];
  const stars = starsOf(...seed);
  const policies = pick<PolicySet>(
    [
      "payLater",
      "payLater",
      "payLater",
      "cheaperPrepaid",
      "cheaperPrepaid",
      "samePrice",
      "three",
      "guarantee",
      "prepaid",
    ],
    "policies",
    ...seed,
  );
  const hasFees = policies !== "prepaid" && happens(0.4, "fees", ...seed);
  const isPoolIncluded = stars >= 4 && happens(0.32, "pool", ...seed);
  const rating = Math.round(between(3.4, 4.9, "rating", ...seed) * 10) / 10;
  const discount = happens(0.12, "full price", ...seed) ? 0 : wholeBetween(9, 74, "discount", ...seed);
  const hasDaypasses = stars >= 4 && happens(0.2, "daypass", ...seed);
  return {
    stars,
    rating,
    reviewCount: Math.round(6 + 900 * fraction("reviews", ...seed) ** 3),
    isNew: happens(0.05, "new", ...seed),
    slots: pick(USUAL_SLOTS, "slots", ...seed),
    policies,
    fees: hasFees ? wholeBetween(5, 14, "fee", ...seed) * 100 : 0,
    feesCollector: hasFees ? "zelmor" : policies === "guarantee" ? "hotel" : undefined,
    showsPricesWithoutFees: hasFees && happens(0.15, "without fees", ...seed),
    discount,
    isLumivale: stars >= 4 && LUMIVALE_CITIES.includes(city.key) && happens(0.28, "lumivale", ...seed),
    isPoolIncluded,
    daypasses: hasDaypasses
      ? pick<DaypassKind[]>(
          [["daypool"], ["spapass"], ["daypool", "spapass"], ["daypool", "sunbed"]],
          "passes",
          ...seed,
        )
      : [],
    isOnRequest: happens(0.06, "on request", ...seed),
    photoCount: wholeBetween(5, 11, "photos", ...seed),
    hasPriceOnCard: true,
    hasSlotList: true,
    isClosed: false,
    opensInDays: 0,
    hasLumivaleList: false,
    popularity: between(0, 0.3, "popularity", ...seed),
  };
}

/** Guests like what many others praise, what looks like a bargain, and to be free to cancel. */
function popularityOf({ rating, reviewCount, discount, stars, policies, popularity }: Traits): number {
  const praise = (rating - 3.4) * Math.min(1, reviewCount / 60);
  const caution = policies === "prepaid" ? 0.3 : 0;
  return popularity + praise * 0.25 + discount * 0.002 + stars * 0.06 - caution;
}

const postalCodeOf = (pattern: string, ...seed: (string | number)[]): string =>
  pattern
    .replace(/9/g, (_digit, at: number) => String(wholeBetween(0, 9, "digit", at, ...seed)))
    .replace(/A/g, (_letter, at: number) => "ABCDEGHKLMNPRTW"[wholeBetween(0, 14, "letter", at, ...seed)]!);

function superFiltersOf(hotel: Omit<Hotel, "superFilters">): number[] {
  const { id, stars, rating, reviewCount, discount, amenities, rooms } = hotel;
  const has = (...ids: number[]) => ids.some((amenity) => amenities.includes(amenity));
  const hasInRoom = (amenity: number) => rooms.some((room) => room.amenities.includes(amenity));
  const rules: [id: number, belongs: boolean][] = [
    [1, rating >= 4.5 && reviewCount >= 20],
    [2, discount >= 45],
    [3, hotel.isLumivale || hasInRoom(39) || (stars >= 4 && happens(0.15, "romance", id))],
    [6, hasInRoom(11)],
    [7, stars >= 4],
    [8, rooms.some((room) => room.bedding === "room.bedding.double_king")],
    [9, stars >= 4 && has(33, 34, 2982)],
    [10, happens(0.07, "atypical", id)],
    [11, reviewCount > 250],
    [12, has(2949, 2950)],
    [13, hotel.isNew],
    [14, rooms.some((room) => room.children >= 2)],
    [15, hotel.acceptsGiftCards && happens(0.4, "gift", id)],
    [17, has(2981, 2982)],
    [18, stars === 5 && happens(0.5, "premium", id)],
  ];
  return rules.filter(([, belongs]) => belongs).map(([filter]) => filter);
}

function hotelsOfCity(city: City, idOf: (index: number) => number): Hotel[] {
  const country = COUNTRIES[city.country]!;
  const nameOf = namesOf(city);
  // One hotel for each district in turn, so that the first of them stand all over the city.
  const most = Math.max(...city.districts.map((district) => district.hotels));
  const places = Array.from({ length: most }, (_, turn) =>
    city.districts.filter((district) => district.hotels > turn),
  ).flat();

  return places.map((district, index): Hotel => {
    const seed = [city.key, index];
    const cased = city.hotels >= 30 ? CASES[index]?.traits : undefined;
    const traits = { ...usualTraits(city, index), ...cased };
    const id = idOf(index);
    const name = nameOf(district, index, traits.stars);
    const street = pick(country.streets, "street", ...seed);
    const number = wholeBetween(1, 148, "number", ...seed);
    const rooms = roomsOf(id, traits.stars);
    const hotel = {
      ...traits,
      popularity: popularityOf(traits),
      ...positionIn(district, ...seed),
      id,
      slug: slugOf(name).endsWith(`-${city.key}`) ? slugOf(name) : `${slugOf(name)}-${city.key}`,
      name,
      city,
      district,
      index,
      address: country.numberLast ? `${street} ${number}` : `${number} ${street}`,
      postalCode: city.postalCode
        ? city.postalCode.replace("#", String(wholeBetween(1, 9, "district", ...seed)))
        : postalCodeOf(country.postalCode, ...seed),
      basePrice: PRICE_BY_STARS[traits.stars]! * city.price * between(0.82, 1.28, "price", ...seed),
      rooms,
      ...amenitiesOf(id, traits),
      acceptsPromoCodes: happens(0.7, "promo", ...seed),
      acceptsGiftCards: happens(0.65, "gift card", ...seed),
      refusesCash: pick([true, false, false, null], "cash", ...seed),
      chain: happens(0.08, "chain", ...seed) ? pick(CHAINS, "which chain", ...seed) : null,
      group: happens(0.04, "group", ...seed) ? pick(GROUPS, "which group", ...seed) : null,
      onlineProvider: pick(["stripe-connect", "adyen", "stripe-issuing"] as const, "provider", id),
    };
    return { ...hotel, superFilters: superFiltersOf(hotel) };
  });
}

function allHotels(): Hotel[] {
  const known = [...IDS_WITH_BOOKING_TIMES];
  return CITIES.flatMap((city, cityIndex) => {
    // Every third hotel of the big cities takes an id with booking times.
    const idOf = (index: number) =>
      (city.hotels >= 40 && index % 3 === 1 && known.shift()) || 20000 + cityIndex * 100 + index;
    return hotelsOfCity(city, idOf);
  });
}

export const HOTELS: readonly Hotel[] = allHotels();

const BY_ID = new Map(HOTELS.map((hotel) => [hotel.id, hotel]));
const BY_SLUG = new Map(HOTELS.map((hotel) => [hotel.slug, hotel]));

export const hotelById = (id: number): Hotel | undefined => BY_ID.get(id);
export const hotelBySlug = (slug: string): Hotel | undefined => BY_SLUG.get(slug);

/** Names the hotels of Paris that stand for a case, for the developer's table. */
export const hotelsWithCases = () =>
  CASES.map(({ shows }, index) => ({
    shows,
    hotel: HOTELS.find(({ city, index: at }) => city.key === "paris" && at === index)!,
  }));
