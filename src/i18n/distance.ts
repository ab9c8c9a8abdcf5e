const METRES_IN_A_MILE = 1609.344;

/** A distance in metres as guests of a country read it: miles in the United States, metres and kilometres elsewhere. */
export function distanceFormat(metres: number, countryCode: string | null | undefined): string {
  if (countryCode === "US") return `${(metres / METRES_IN_A_MILE).toFixed(2)} mi`;
  if (metres < 1000) return `${Math.round(metres)} m`;
  return `${Math.round(metres / 100) / 10} km`;
}
