import type { Sight } from "../page/pageLayout";

/** Where a card stands, from the upper edge of the offers. */
export interface CardPlace {
  id: string;
  top: number;
  bottom: number;
}

/**
 * How far the page has to move for a guest to go on looking at the same offers after they have changed. A card in sight stays
 * where it was. In place of one that is gone comes the next one, or whatever is left.
 * @param sight the part of the offers that the guest sees
 */
export function getOffersShift(
  before: readonly CardPlace[],
  after: readonly CardPlace[],
  sight: Sight,
): number {
  const index = before.findIndex(({ bottom }) => bottom > sight.top);
  const first = before[index];
  // Past the offers, the page keeps its place by itself; where they begin in sight, nothing has changed above.
  if (!first || (index === 0 && first.top >= sight.top)) return 0;

  const find = ({ id }: CardPlace) => after.find((card) => card.id === id);
  const next = before.slice(index).find(find);
  if (next && next.top < sight.bottom) return find(next)!.top - next.top;
  const heir = next ? find(next) : before.some(find) ? after.at(-1) : after[0];
  return (heir ?? before[0]!).top - Math.max(first.top, sight.top);
}
