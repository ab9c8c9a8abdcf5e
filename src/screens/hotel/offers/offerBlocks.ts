/** What the offers section shows of rooms and day passes, and in which order. */

export type OfferTypeFilter = "all" | "dayroom" | "daypass";

interface OffersAtHand {
  hasDaypasses: boolean;
  /** On the page's date. */
  hasRooms: boolean;
  /** Other dates with rooms, to offer instead. */
  hasNextDates: boolean;
  /** The experiment that puts both kinds forward. */
  isHighlighted: boolean;
}

/** Until the guest chooses: both where they are put forward, else the rooms, unless there are none to be had at all. */
export function getFilter(
  chosen: OfferTypeFilter | undefined,
  { hasDaypasses, hasRooms, hasNextDates, isHighlighted }: OffersAtHand,
): OfferTypeFilter {
  if (chosen) return chosen;
  if (isHighlighted) return "all";
  return hasDaypasses && !hasRooms && !hasNextDates ? "daypass" : "dayroom";
}

export interface OfferBlock {
  kind: "rooms" | "daypasses";
  /** Rooms have a heading only beside day passes. */
  hasHeader: boolean;
  hasSeparator: boolean;
}

export function getOfferBlocks(
  filter: OfferTypeFilter,
  { hasDaypasses, hasRooms }: OffersAtHand,
): OfferBlock[] {
  const rooms = (hasSeparator = false): OfferBlock => ({
    kind: "rooms",
    hasHeader: hasDaypasses,
    hasSeparator,
  });
  const daypasses = (hasSeparator = false): OfferBlock => ({
    kind: "daypasses",
    hasHeader: true,
    hasSeparator,
  });
  if (!hasDaypasses || filter === "dayroom") return [rooms()];
  if (filter === "daypass") return [daypasses()];
  return hasRooms ? [rooms(), daypasses(true)] : [daypasses(), rooms(true)];
}
