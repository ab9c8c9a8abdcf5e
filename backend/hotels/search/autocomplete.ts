import type { GetAutocompleteOutput, GetTopCitiesByHostOutput } from "@/api/schemas/places";

import type { RequestContext } from "../../context";
import { CITIES } from "../seed/cities";
import { COUNTRIES } from "../seed/countries";
import { HOTELS } from "../seed/hotels";
import { countryName, nameIn } from "../texts/say";
import { emphasised, findPlaces, matchRank } from "./places";

const PLACES = 6;
const HOTELS_FOUND = 5;

export function autocomplete(text: string, { language }: RequestContext): GetAutocompleteOutput {
  const query = text.trim();
  if (!query) return { hotels: [], other: [] };
  const hotels = HOTELS.flatMap((hotel) => {
    const rank = matchRank(hotel.name, query);
    return rank === undefined ? [] : [{ hotel, rank }];
  })
    .sort((a, b) => a.rank - b.rank || b.hotel.popularity - a.hotel.popularity)
    .slice(0, HOTELS_FOUND)
    .map(({ hotel }) => ({
      hotelId: hotel.id,
      address: `${hotel.address}, ${nameIn(hotel.city, language)}, ${countryName(hotel.city.country, language)}`,
      name: emphasised(hotel.name, query),
      place_name: hotel.name,
      url: `/hotels/${hotel.slug}`,
      _geoloc: { lat: hotel.lat, lon: hotel.lon },
    }));
  return { hotels, other: findPlaces(query, language, PLACES) };
}

// prettier-ignore
const TITLE_LANGUAGES = ["en", "fr", "it", "nl", "de", "es", "pt-BR", "pt-PT", "ru", "zh-HK", "zh-TW", "th-TH", "zh-SG", "ko-KR"] as const;

/** The cities with the most hotels; a city's own market doesn't change the list. */
export const topCities = ({ language }: RequestContext): GetTopCitiesByHostOutput =>
  [...CITIES]
    .sort((a, b) => b.hotels - a.hotels)
    .slice(0, 10)
    .map((city, index) => ({
      id: index + 1,
      title: nameIn(city, language),
      citySlug: city.slug.split("/").at(-1)!,
      bestSlug: city.slug,
      countryId: Object.keys(COUNTRIES).indexOf(city.country) + 1,
      url: `/s/${city.slug}`,
      img: `/cities/${city.key}.jpg`,
      titles: Object.fromEntries(
        TITLE_LANGUAGES.map((code) => [code, nameIn(city, code)]),
      ) as GetTopCitiesByHostOutput[number]["titles"],
    }));
