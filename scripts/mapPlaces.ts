/**
 * Lists the places that the browser's offline map names: the cities with hotels in the local back end, and their
 * districts. After a change there: `npx tsx scripts/mapPlaces.ts`.
 */
import { writeFileSync } from "node:fs";
import path from "node:path";

import { CITIES } from "../backend/hotels/seed/cities";

export function listMapPlaces() {
  return CITIES.map(({ name, lon, lat, hotels, districts }) => ({
    name,
    at: [lon, lat],
    hotels,
    districts: districts.map((district) => [district.name, district.lon, district.lat, district.reach]),
  }));
}

if (process.argv[1] === __filename) {
  const lines = listMapPlaces().map((place) => JSON.stringify(place));
  const file = path.join(__dirname, "../src/platform/map/browser/offline/places.json");
  writeFileSync(file, `[\n${lines.join(",\n")}\n]\n`);
}
