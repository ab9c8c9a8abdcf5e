import { happens, shuffled } from "../random";
import type { Traits } from "./hotels";

export const POOLS = [34, 33, 2982];

/** Share of the hotels that have it, from two to five stars. */
// prettier-ignore
const SHARES: [id: number, shares: [number, number, number, number]][] = [
  [28, [1, 1, 1, 1]], [20, [0.7, 0.9, 1, 1]], [15, [0.3, 0.7, 0.9, 1]], [14, [0.1, 0.35, 0.75, 0.95]],
  [2992, [0.6, 0.7, 0.6, 0.5]], [38, [0.05, 0.25, 0.65, 0.9]], [35, [0, 0.05, 0.35, 0.8]], [2951, [0, 0.08, 0.25, 0.55]],
  [2952, [0, 0.05, 0.2, 0.45]], [41, [0, 0.03, 0.15, 0.35]], [39, [0, 0.05, 0.25, 0.6]], [36, [0, 0.02, 0.1, 0.35]],
  [18, [0.1, 0.2, 0.3, 0.45]], [19, [0.08, 0.12, 0.2, 0.35]], [24, [0.15, 0.3, 0.4, 0.5]], [23, [0.1, 0.08, 0.05, 0.02]],
  [2948, [0.3, 0.3, 0.2, 0.1]], [2956, [0.4, 0.45, 0.4, 0.35]], [2996, [0.2, 0.3, 0.35, 0.3]], [21, [0.3, 0.5, 0.65, 0.75]],
  [30, [0.05, 0.3, 0.55, 0.7]], [29, [0.02, 0.1, 0.3, 0.4]], [2981, [0, 0.04, 0.12, 0.28]], [2988, [0, 0.1, 0.4, 0.85]],
  [22, [0, 0.02, 0.1, 0.5]], [2990, [0.15, 0.15, 0.2, 0.3]], [2997, [0.3, 0.2, 0.08, 0]], [2991, [0.05, 0.1, 0.2, 0.35]],
  [2950, [0.05, 0.06, 0.08, 0.1]], [2949, [0.04, 0.05, 0.04, 0.02]], [2945, [0, 0.05, 0.15, 0.3]], [2979, [0.1, 0.1, 0.15, 0.15]],
];

/** Add-on categories that a hotel may sell; see the catalogue of add-ons. */
const ADDON_CATEGORIES = [11, 12, 13, 14, 15, 69, 67, 50, 43, 45, 46, 23, 74, 8, 71];

export function amenitiesOf(id: number, traits: Traits): { amenities: number[]; addonCategories: number[] } {
  const { stars } = traits;
  const amenities = SHARES.filter(([amenity, shares]) =>
    happens(shares[stars - 2] ?? 0, "amenity", id, amenity),
  ).map(([amenity]) => amenity);
  const needsPool = traits.isPoolIncluded || traits.daypasses.some((kind) => kind !== "spapass");
  if (needsPool || (stars >= 4 && happens(0.2, "has pool", id))) {
    amenities.push(POOLS[id % 3]!);
    if (happens(0.3, "pool bar", id)) amenities.push(3000);
  }
  const needsSpa = traits.isLumivale || traits.daypasses.includes("spapass");
  if (needsSpa && !amenities.includes(35)) amenities.push(35);

  const has = (amenity: number) => amenities.includes(amenity);
  const addonCategories = [
    ...(has(2992) || has(14) ? [32] : []),
    ...(has(14) ? [31, 33] : []),
    ...(POOLS.some(has) ? [17] : []),
    ...(has(35) ? [18] : []),
    ...(has(39) ? [38] : []),
    ...(has(24) ? [20] : []),
    ...(has(2950) ? [24] : []),
    ...shuffled(ADDON_CATEGORIES, "addons", id).slice(0, stars * 2 - 2),
  ];
  return { amenities, addonCategories };
}
