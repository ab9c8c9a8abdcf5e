/** Places that guests search: cities, their districts, stations, airports and addresses. */
import type { AutocompletePlace } from "@/api/schemas/places";
import type { POIType } from "@/api/schemas/search";

import { distance, geohash, pointOfGeohash, type Point } from "../geo";
import { CITIES, CITY_BY_KEY, type City } from "../seed/cities";
import { hotelBySlug } from "../seed/hotels";
import { countryName, nameIn } from "../texts/say";

/** What a search looks for: hotels around a point, or those of whole cities. */
export type Place = Point & {
  name: string;
  type: POIType;
  /** Metres around the point; a place that stands for cities has none. */
  reach?: number;
  cities?: City[];
  /** A search page of its own, whose sort order the app remembers. */
  isPage: boolean;
  city?: City;
};

type PoiRow = [name: string, type: Exclude<POIType, "city">, lat: number, lon: number, city: string];

// prettier-ignore
const POI_ROWS: PoiRow[] = [
  ["Gare de Lyon", "trainstation", 48.8443, 2.3744, "paris"], ["Gare du Nord", "trainstation", 48.8809, 2.3553, "paris"],
  ["Gare Montparnasse", "trainstation", 48.8409, 2.3196, "paris"], ["Gare Saint-Lazare", "trainstation", 48.8763, 2.3254, "paris"],
  ["Châtelet", "subway", 48.8586, 2.3471, "paris"], ["Bastille", "subway", 48.8532, 2.3692, "paris"], ["Opéra", "subway", 48.8706, 2.3317, "paris"],
  ["Paris Charles de Gaulle", "airport", 49.0097, 2.5479, "roissy"], ["10 Rue de Rivoli, Paris", "address", 48.8556, 2.3588, "paris"],
  ["King's Cross St Pancras", "trainstation", 51.5308, -0.1238, "london"], ["London Paddington", "trainstation", 51.5154, -0.1755, "london"],
  ["Victoria Station", "trainstation", 51.4952, -0.1439, "london"], ["Oxford Circus", "subway", 51.5152, -0.1419, "london"],
  ["London Heathrow", "airport", 51.47, -0.4543, "heathrow"], ["221 Baker Street, London", "address", 51.5237, -0.1585, "london"],
  ["Penn Station", "trainstation", 40.7506, -73.9935, "new-york"], ["Grand Central Terminal", "trainstation", 40.7527, -73.9772, "new-york"],
  ["14 St - Union Square", "subway", 40.7347, -73.9906, "new-york"], ["John F. Kennedy Airport", "airport", 40.6413, -73.7781, "new-york"],
  ["350 5th Avenue, New York", "address", 40.7484, -73.9857, "new-york"],
  ["Singapore Changi Airport", "airport", 1.3644, 103.9915, "singapore"], ["Dhoby Ghaut", "subway", 1.2993, 103.8455, "singapore"],
  ["Berlin Hauptbahnhof", "trainstation", 52.5251, 13.3694, "berlin"], ["Berlin Brandenburg", "airport", 52.3667, 13.5033, "berlin"],
  ["Atocha", "trainstation", 40.4065, -3.6893, "madrid"], ["Madrid Barajas", "airport", 40.4839, -3.568, "madrid"],
  ["Amsterdam Centraal", "trainstation", 52.3791, 4.9003, "amsterdam"], ["Amsterdam Schiphol", "airport", 52.3105, 4.7683, "amsterdam"],
  ["Roma Termini", "trainstation", 41.901, 12.5018, "rome"], ["Bruxelles-Midi", "trainstation", 50.8357, 4.3354, "brussels"],
  ["Wien Hauptbahnhof", "trainstation", 48.185, 16.3784, "vienna"], ["서울역", "trainstation", 37.5547, 126.9707, "seoul"],
  ["Hong Kong International Airport", "airport", 22.308, 113.9185, "tsuen-wan"], ["Lyon Part-Dieu", "trainstation", 45.7605, 4.8597, "lyon"],
];

const REACH: Record<POIType, number> = {
  address: 3000,
  subway: 2500,
  trainstation: 3500,
  airport: 15000,
  city: 12000,
};

type Known = Place & { id: string; names: string[]; city: City };

/** All places that can be found by name, each under its geohash. */
const KNOWN: Known[] = [
  ...CITIES.map((city): Known => {
    const names = [city.name, ...Object.values(city.names ?? {})];
    return {
      name: city.name,
      names,
      type: "city",
      lat: city.lat,
      lon: city.lon,
      cities: [city],
      isPage: true,
      city,
      id: geohash(city),
    };
  }),
  ...CITIES.flatMap((city) =>
    city.districts.map((district): Known => {
      // A city's own point is that of its first district; the eighth letter keeps them apart.
      const id = geohash(district, 8);
      const { name, lat, lon } = district;
      return { name, names: [name], type: "city", lat, lon, reach: 1800, isPage: true, city, id };
    }),
  ),
  ...POI_ROWS.map(([name, type, lat, lon, key]): Known => {
    const id = geohash({ lat, lon });
    return {
      name,
      names: [name],
      type,
      lat,
      lon,
      reach: REACH[type],
      isPage: false,
      city: CITY_BY_KEY.get(key)!,
      id,
    };
  }),
];
const KNOWN_BY_ID = new Map(KNOWN.map((place) => [place.id, place]));

/** Any geohash can be searched, also one that no list of ours gave out. */
export function placeById(id: string): Place | undefined {
  const known = KNOWN_BY_ID.get(id);
  if (known) return known;
  const point = pointOfGeohash(id);
  return point && { ...point, name: "", type: "address", reach: REACH.address, isPage: false };
}

const around = (city: City): Place => ({
  name: city.name,
  type: "city",
  lat: city.lat,
  lon: city.lon,
  cities: [city],
  isPage: true,
  city,
});

/** A place page: a city or a district, a region or country that holds cities, or the surroundings of a hotel. */
export function placeBySlug(slug: string): Place | undefined {
  const path = slug.replace(/^\/|\/$/g, "");
  const city = CITIES.find((candidate) => candidate.slug === path || candidate.aliases?.includes(path));
  if (city) return around(city);
  for (const owner of CITIES) {
    const district = owner.districts.find((candidate) => candidate.slug === path);
    if (district) return { ...district, type: "city", reach: 1800, isPage: true, city: owner };
  }
  // "hong-kong/hong-kong" names the whole of a country that is one city.
  const prefix = /^([^/]+)\/\1$/.exec(path)?.[1] ?? path;
  const within = CITIES.filter((candidate) => candidate.slug.startsWith(`${prefix}/`));
  if (within[0]) return { ...around(within[0]), cities: within };
  const hotel = hotelBySlug(path);
  return (
    hotel && {
      name: hotel.city.name,
      type: "city",
      lat: hotel.lat,
      lon: hotel.lon,
      reach: 3000,
      isPage: false,
      city: hotel.city,
    }
  );
}

export const nearestCity = (point: Point): City =>
  CITIES.reduce((best, city) => (distance(point, city) < distance(point, best) ? city : best));

export const plain = (text: string): string =>
  text.normalize("NFD").replace(/\p{M}/gu, "").replace(/ı/g, "i").toLowerCase();

/** Wraps the matched letters in bold tags. Texts whose plain form is longer or shorter stay as they are. */
export function emphasised(text: string, query: string): string {
  const at = plain(text).indexOf(plain(query));
  if (at < 0 || plain(text).length !== text.length) return text;
  return `${text.slice(0, at)}<b>${text.slice(at, at + query.length)}</b>${text.slice(at + query.length)}`;
}

/** 0 for the best match; nothing when the query isn't in the text. Words are matched from their beginning. */
export function matchRank(text: string, query: string): number | undefined {
  const words = plain(text);
  const sought = plain(query);
  if (words === sought) return 0;
  if (words.startsWith(sought)) return 1;
  if (words.includes(` ${sought}`) || words.includes(`-${sought}`)) return 2;
  // Scripts without blanks between words match anywhere.
  return /[^\u0000-\u024f]/.test(sought) && words.includes(sought) ? 2 : undefined;
}

const TYPE_ORDER: POIType[] = ["airport", "trainstation", "subway", "city", "address"];
/** Cities first, then stations, which districts are often named after. */
const kindRank = ({ cities, type }: Known): number => (cities ? -1 : TYPE_ORDER.indexOf(type));

export function findPlaces(query: string, language: string, limit: number): AutocompletePlace[] {
  return KNOWN.flatMap((place) => {
    const ranks = place.names.flatMap((name) => matchRank(name, query) ?? []);
    return ranks.length > 0 ? [{ place, rank: Math.min(...ranks) }] : [];
  })
    .sort(
      (a, b) =>
        Number(!a.place.cities) - Number(!b.place.cities) ||
        a.rank - b.rank ||
        kindRank(a.place) - kindRank(b.place) ||
        b.place.city.hotels - a.place.city.hotels,
    )
    .slice(0, limit)
    .map(({ place }) => {
      const isCity = place.cities !== undefined;
      const name = isCity ? nameIn(place.city, language) : place.name;
      const country = countryName(place.city.country, language);
      return {
        geohash: place.id,
        isAddress: place.type === "address",
        isPoi: place.type !== "address" && place.type !== "city",
        place_name: emphasised(name, query),
        sluggable_place_name: name,
        location: isCity ? country : `${nameIn(place.city, language)}, ${country}`,
        type: place.type,
        position: { lat: place.lat, lon: place.lon },
      };
    });
}
