/** Extras that hotels sell with a stay: the catalogue for the filters, and what each hotel and offer has of it. */
import type { AddonContentDTO, AddonDTO, HotelAddonCategoryDTO } from "@/api/schemas/addons";
import type { AddonListItemDTO } from "@/api/schemas/bookings";
import type { GetHotelAddonsByCategoryOutput, ListHotelAddonCategoriesOutput } from "@/api/schemas/hotelPage";
import type { PriceDTO } from "@/api/schemas/values";

import type { RequestContext } from "../context";
import { price } from "./money";
import { between } from "./random";
import type { Hotel } from "./seed/hotels";
import { message, say, type Words } from "./texts/say";

interface Item {
  euroCents: number;
  name?: Words;
  description?: Words;
  /** Tells it from others of its kind in languages that have no name for it. */
  detail?: string;
}
interface Category {
  /** The app tells some kinds of add-on by these numbers. */
  id: number;
  heading: number;
  /** The last part of its message id, "common.addon.…". */
  slug: string;
  icon: string;
  items: Item[];
  mostUnits?: number;
}

const HEADINGS = [
  { id: 1, slug: "food", icon: "food" },
  { id: 2, slug: "beverages", icon: "drinks" },
  { id: 3, slug: "romantic", icon: "romance" },
  { id: 4, slug: "activities", icon: "activities" },
  { id: 5, slug: "services", icon: "services" },
];

const item = (euros: number, en?: string, fr?: string, description?: [en: string, fr: string]): Item => ({
  euroCents: euros * 100,
  ...(en && { name: { en, ...(fr && { fr }) } }),
  ...(description && { description: { en: `<p>${description[0]}</p>`, fr: `<p>${description[1]}</p>` } }),
});

// prettier-ignore
const CATEGORIES: Category[] = [
  { id: 32, heading: 1, slug: "breakfast", icon: "breakfast", items: [item(14, "Continental breakfast", "Petit-déjeuner continental", ["Bread, pastries, fruit and a hot drink.", "Pain, viennoiseries, fruits et boisson chaude."]), { ...item(22, "Brunch", "Brunch", ["Eggs your way, cheese, salads and juice.", "Œufs à votre goût, fromages, salades et jus."]), detail: "Brunch" }] },
  { id: 31, heading: 1, slug: "lunch", icon: "lunch", items: [item(24, "Dish and dessert", "Plat et dessert"), { ...item(32, "Three courses", "Menu trois plats", ["The menu of the day, served from noon to 2:30 pm.", "Le menu du jour, servi de midi à 14 h 30."]), detail: "Menu" }] },
  { id: 33, heading: 1, slug: "dinner", icon: "dinner", items: [item(45, "Dinner at the chef's table", "Dîner à la table du chef")] },
  { id: 8, heading: 1, slug: "sweet-snack", icon: "sweet-snack", items: [{ ...item(9, "Macarons and coffee", "Macarons et café"), detail: "Macarons" }, item(12, "Fruit platter", "Assiette de fruits")] },
  { id: 71, heading: 1, slug: "afternoon-tea", icon: "afternoon-tea", items: [item(28, "Afternoon tea for two", "Thé gourmand pour deux", ["Scones, sandwiches and a pot of tea.", "Scones, sandwichs et une théière."])] },
  { id: 11, heading: 2, slug: "sparkling-alcohols", icon: "champagne", items: [{ ...item(29, "Bottle of crémant", "Bouteille de crémant"), detail: "Crémant" }, { ...item(59, "Bottle of champagne", "Bouteille de champagne", ["75 cl, served in the room on ice.", "75 cl, servie en chambre sur glace."]), detail: "Champagne" }] },
  { id: 12, heading: 2, slug: "wine", icon: "wine", items: [{ ...item(26, "Bottle of red wine", "Bouteille de vin rouge"), detail: "Merlot" }, { ...item(26, "Bottle of white wine", "Bouteille de vin blanc"), detail: "Chardonnay" }] },
  { id: 13, heading: 2, slug: "soft", icon: "soft-drink", items: [{ ...item(5, "Fresh juice", "Jus frais"), detail: "25 cl" }, { ...item(4, "Sparkling water", "Eau pétillante"), detail: "50 cl" }] },
  { id: 14, heading: 3, slug: "love-box", icon: "love-box", items: [item(39, "Love box", "Love box", ["Candles, massage oil and a game of questions.", "Bougies, huile de massage et un jeu de questions."])] },
  { id: 15, heading: 3, slug: "flowers", icon: "flowers", items: [item(25, "Seasonal bouquet", "Bouquet de saison"), { ...item(49, "Twelve roses", "Douze roses"), detail: "12" }] },
  { id: 69, heading: 3, slug: "room-decoration", icon: "decoration", items: [item(35, "Petals and candles", "Pétales et bougies")] },
  { id: 67, heading: 3, slug: "bath-products", icon: "bath", items: [item(12, "Bath salts and a scented candle", "Sels de bain et bougie parfumée")] },
  { id: 17, heading: 4, slug: "swimming-pool", icon: "pool", items: [item(20, "Pool access, one hour", "Accès à la piscine, une heure")], mostUnits: 4 },
  { id: 18, heading: 4, slug: "spa", icon: "spa", items: [{ ...item(25, "Spa access, one hour", "Accès au spa, une heure"), detail: "60 min" }, item(40, "Spa access, the whole stay", "Accès au spa, tout le séjour")], mostUnits: 4 },
  { id: 38, heading: 4, slug: "massage", icon: "massage", items: [{ ...item(65, "Massage, 30 minutes", "Massage, 30 minutes"), detail: "30 min" }, { ...item(110, "Massage, 60 minutes", "Massage, 60 minutes"), detail: "60 min" }], mostUnits: 2 },
  { id: 50, heading: 4, slug: "yoga-class", icon: "yoga", items: [item(18)] },
  { id: 43, heading: 4, slug: "bike-rental", icon: "bike", items: [item(15)] },
  { id: 20, heading: 5, slug: "parking", icon: "parking", items: [item(18)], mostUnits: 1 },
  { id: 45, heading: 5, slug: "late-check-out", icon: "late-check-out", items: [item(20, "One hour more", "Une heure de plus")], mostUnits: 2 },
  { id: 46, heading: 5, slug: "early-check-in", icon: "early-check-in", items: [item(20, "One hour earlier", "Une heure plus tôt")], mostUnits: 2 },
  { id: 24, heading: 5, slug: "shuttle", icon: "shuttle", items: [item(20)] },
  { id: 23, heading: 5, slug: "additional-bed", icon: "bed", items: [item(25)], mostUnits: 1 },
  { id: 74, heading: 5, slug: "pet-friendly", icon: "pet", items: [item(15)], mostUnits: 2 },
];

const CATEGORY_BY_ID = new Map(CATEGORIES.map((category) => [category.id, category]));
const labelOf = ({ slug }: { slug: string }): string => `common.addon.${slug}`;
/** Each item has its own; a category shows that of its first. */
const imageOf = ({ slug }: Category, index = 0): string => `addons/${slug}-${index + 1}.jpg`;

/** The catalogue that the filters offer, in two levels. */
export const addonCatalogue = ({ language }: RequestContext): AddonListItemDTO[] =>
  HEADINGS.flatMap((heading) => [
    { id: heading.id, parent_id: null, name: message(labelOf(heading), language), icon: heading.icon },
    ...CATEGORIES.filter((category) => category.heading === heading.id).map((category) => {
      return {
        id: category.id,
        parent_id: heading.id,
        name: message(labelOf(category), language),
        icon: category.icon,
      };
    }),
  ]);

const categoriesOf = (hotel: Hotel): Category[] =>
  CATEGORIES.filter(({ id }) => hotel.addonCategories.includes(id));

const itemPrice = (hotel: Hotel, { euroCents }: Item, { currency }: RequestContext): PriceDTO =>
  price(euroCents * hotel.city.price * between(0.9, 1.15, "addon price", hotel.id, euroCents), currency);

const isWrittenIn = (words: Words | undefined, language: string): words is Words =>
  !!words && language.slice(0, 2) in words;

function itemName(category: Category, { name, detail }: Item, { language }: RequestContext): string {
  if (isWrittenIn(name, language)) return say(name, language);
  const kind = message(labelOf(category), language);
  return detail ? `${kind} (${detail})` : kind;
}

function content(hotel: Hotel, category: Category, index: number, context: RequestContext): AddonContentDTO {
  const sold = category.items[index]!;
  return {
    id: category.id * 10 + index,
    name: itemName(category, sold, context),
    price: itemPrice(hotel, sold, context),
    // None rather than one that the guest can't read.
    description: isWrittenIn(sold.description, context.language)
      ? say(sold.description, context.language)
      : "",
    image: imageOf(category, index),
    relatedPhotos: [`/${imageOf(category, index)}`],
    iconName: category.icon,
    ctaName: message("common.seeMore", context.language),
  };
}

const lowest = (prices: PriceDTO[]): PriceDTO =>
  prices.reduce((best, next) => (next.amount < best.amount ? next : best));
const highest = (prices: PriceDTO[]): PriceDTO =>
  prices.reduce((best, next) => (next.amount > best.amount ? next : best));

export const addonCategories = (hotel: Hotel, context: RequestContext): ListHotelAddonCategoriesOutput =>
  categoriesOf(hotel).map((category): HotelAddonCategoryDTO => {
    const minPrice = lowest(category.items.map((sold) => itemPrice(hotel, sold, context)));
    return {
      id: category.id,
      name: labelOf(category),
      slug: category.slug,
      minPrice,
      image: imageOf(category),
    };
  });

export function addonsOfCategory(
  hotel: Hotel,
  categoryId: number,
  context: RequestContext,
): GetHotelAddonsByCategoryOutput {
  const category = categoriesOf(hotel).find(({ id }) => id === categoryId);
  if (!category) return [];
  const contents = category.items.map((_, index) => content(hotel, category, index, context));
  const prices = contents.map((sold) => sold.price);
  return contents.map(({ id, name, description, ctaName, price: itsPrice }) => {
    return {
      id,
      name,
      description,
      shortName: name,
      ctaName,
      price: itsPrice,
      minPrice: lowest(prices),
      maxPrice: highest(prices),
    };
  });
}

/** A category as an offer shows it, with its items. */
const asGroup = (hotel: Hotel, category: Category, context: RequestContext): AddonDTO => ({
  id: String(category.id),
  category: labelOf(category),
  image: imageOf(category),
  label: labelOf(category),
  description: null,
  addonNames: [],
  addonList: category.items.map((_, index) => content(hotel, category, index, context)),
  shortName: message(labelOf(category), context.language),
});

export const addonGroups = (hotel: Hotel, context: RequestContext): AddonDTO[] =>
  categoriesOf(hotel).map((category) => asGroup(hotel, category, context));

export const packagedAddons = (hotel: Hotel, categoryIds: number[], context: RequestContext): AddonDTO[] =>
  categoryIds.flatMap((id) => {
    const category = CATEGORY_BY_ID.get(id);
    if (!category) return [];
    const group = asGroup(hotel, category, context);
    return [{ ...group, addonList: group.addonList!.slice(0, 1), quantity: 1 }];
  });

/** What can be added to a booking, by category: each item by itself. Nobody pays again for what the offer includes. */
export const bookableAddons = (
  hotel: Hotel,
  context: RequestContext,
  includedCategoryIds: number[],
): Record<string, AddonDTO[]> =>
  Object.fromEntries(
    categoriesOf(hotel)
      .filter(({ id }) => !includedCategoryIds.includes(id))
      .map((category) => [
        labelOf(category),
        category.items.map((_, index): AddonDTO => {
          const { id, name, price: unitPrice, description, image } = content(hotel, category, index, context);
          return {
            id: String(id),
            category: labelOf(category),
            image,
            label: name,
            unitPrice,
            maxUnit: category.mostUnits ?? 5,
            description,
            shortName: name,
          };
        }),
      ]),
  );

const SPECIAL_ACCESS: { id: number; euros: number; name: Words }[] = [
  // prettier-ignore
  { id: 901, euros: 12, name: { en: "Child, 3 to 11 years", fr: "Enfant, 3 à 11 ans", de: "Kind, 3 bis 11 Jahre", es: "Niño de 3 a 11 años", it: "Bambino, 3-11 anni", nl: "Kind, 3 tot 11 jaar", pt: "Criança, 3 a 11 anos", tr: "Çocuk, 3-11 yaş", zh: "3至11岁儿童", hk: "3至11歲兒童", ko: "3~11세 어린이" } },
  // prettier-ignore
  { id: 902, euros: 0, name: { en: "Under 3 years", fr: "Moins de 3 ans", de: "Unter 3 Jahren", es: "Menor de 3 años", it: "Meno di 3 anni", nl: "Jonger dan 3 jaar", pt: "Menos de 3 anos", tr: "3 yaş altı", zh: "3岁以下", hk: "3歲以下", ko: "3세 미만" } },
];

/** Reduced entries that are bought beside a day pass. */
export function specialAccess(hotel: Hotel, context: RequestContext): AddonDTO {
  const label = "common.addon.specialaccess";
  return {
    id: "900",
    category: label,
    label,
    shortName: "",
    addonList: SPECIAL_ACCESS.map(({ id, euros, name }) => ({
      id,
      name: say(name, context.language),
      price: price(euros * 100 * hotel.city.price, context.currency),
      description: "",
      image: "",
      relatedPhotos: [],
      iconName: "",
      ctaName: "",
    })),
  };
}
