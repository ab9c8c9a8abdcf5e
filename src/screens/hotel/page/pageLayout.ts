/** Where the page's blocks lie. */
import type { Section, SectionTops } from "../tabs/sections";

/** Below the safe area: what lies over the top of the page, and some air. */
export const ROOM_ABOVE = 68;

/** From top to bottom, with the tab that leads to each. */
const BLOCKS = {
  header: "PRESENTATION",
  offersTitle: undefined,
  offers: "OFFERS",
  giftCard: undefined,
  conditions: undefined,
  description: "DESCRIPTION",
  highlights: undefined,
  equipments: "EQUIPMENTS",
  addons: undefined,
  faq: "FAQ",
  location: "LOCATION",
  reviews: "REVIEWS",
} satisfies Record<string, Section | undefined>;

export type Block = keyof typeof BLOCKS;
export type BlockHeights = Partial<Record<Block, number>>;

/**
 * The upper edges of the sections, worked out from the heights of all blocks: browsers tell when a block changes its
 * height, but not when one above it moves it.
 */
export function getSectionTops(heights: BlockHeights): SectionTops {
  const tops: SectionTops = {};
  let top = 0;
  for (const [block, section] of Object.entries(BLOCKS) as [Block, Section | undefined][]) {
    const height = heights[block];
    if (height === undefined) continue;
    if (section) tops[section] = top;
    top += height;
  }
  return tops;
}
