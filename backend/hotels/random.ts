/**
 * Chance that repeats: each value follows from what it is about ("price", hotel 12, a date), so two answers agree and
 * a new use of chance leaves the others as they were.
 */
type Part = string | number;

/** A whole number from 0 to 2^32 - 1. */
export function hash(...parts: Part[]): number {
  let value = 2166136261;
  for (const char of parts.join("|")) value = Math.imul(value ^ char.codePointAt(0)!, 16777619);
  value ^= value >>> 15;
  value = Math.imul(value, 2246822507);
  value ^= value >>> 13;
  value = Math.imul(value, 3266489909);
  return (value ^ (value >>> 16)) >>> 0;
}

/** From 0 up to, but not, 1. */
export const fraction = (...parts: Part[]): number => hash(...parts) / 4294967296;

export const happens = (share: number, ...parts: Part[]): boolean => fraction(...parts) < share;

export const between = (from: number, to: number, ...parts: Part[]): number =>
  from + (to - from) * fraction(...parts);

/** A whole number, both ends included. */
export const wholeBetween = (from: number, to: number, ...parts: Part[]): number =>
  from + Math.floor((to - from + 1) * fraction(...parts));

export function pick<Item>(items: readonly Item[], ...parts: Part[]): Item {
  return items[Math.floor(items.length * fraction(...parts))] as Item;
}

/** The items in an order of chance. */
export function shuffled<Item>(items: readonly Item[], ...parts: Part[]): Item[] {
  return items
    .map((item, index) => ({ item, rank: hash(...parts, index) }))
    .sort((a, b) => a.rank - b.rank)
    .map(({ item }) => item);
}
