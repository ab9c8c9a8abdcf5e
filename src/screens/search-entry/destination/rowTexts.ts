/** What the rows of the destination lists show of a place. */
import type { IconName } from "@/design-system/icons/registry";

const ICONS: Partial<Record<string, IconName>> = {
  hotel: "hotel",
  trainstation: "train",
  subway: "metro",
  airport: "hotel-amenities-airport-shuttle",
  city: "city",
};

export const getAutocompleteIconName = (type: string): IconName => ICONS[type] ?? "place";

/** An address without its most specific part, which the name above it says already. */
export function shortenAddress(address: string): string {
  const parts = address.split(",").map((part) => part.trim());
  return parts.length > 2 ? parts.slice(1).join(", ") : address;
}

/** The name before, in and after the first place at which it holds the typed text. */
export function splitAtMatch(name: string, typed = ""): [before: string, match: string, after: string] {
  const at = typed ? name.toLowerCase().indexOf(typed.toLowerCase()) : -1;
  if (at < 0) return [name, "", ""];
  return [name.slice(0, at), name.slice(at, at + typed.length), name.slice(at + typed.length)];
}
