import type { Sight } from "../page/pageLayout";

/** Where a card stands, from the upper edge of the offers. */
export interface CardPlace {
  id: string;
  top: number;
  bottom: number;
}

export interface OffersLayout {
  /** From top to bottom. */
  cards: readonly CardPlace[];
  /** Where the rest of the page begins. */
  end: number;
}

/**
 * How far the page has to move for a guest to go on looking at the same thing after the offers have changed. A card in sight
 * stays where it was. In place of one that is gone comes the next one, or whatever is left.
 * @param sight the part of the offers that the guest sees
 */
export function getOffersShift(before: OffersLayout, after: OffersLayout, sight: Sight): number {
  // Where they begin in sight, nothing has changed above.
  if ((before.cards[0]?.top ?? before.end) >= sight.top) return 0;
  const index = before.cards.findIndex(({ bottom }) => bottom > sight.top);
  const first = before.cards[index];
  // What follows them. Once they have left the window, phones hold it by themselves.
  if (!first) return before.end > sight.edge ? after.end - before.end : 0;

  const find = ({ id }: CardPlace) => after.cards.find((card) => card.id === id);
  const next = before.cards.slice(index).find(find);
  if (next && next.top < sight.bottom) return find(next)!.top - next.top;
  const heir = next ? find(next) : before.cards.some(find) ? after.cards.at(-1) : after.cards[0];
  return (heir ?? before.cards[0]!).top - Math.max(first.top, sight.top);
}
