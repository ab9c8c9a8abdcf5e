/** The measures that the page's rows of cards share. */

/** Before the first card of a row and after its last. */
export const HOME_CARDS_HORIZONTAL_PADDING = 20;
export const HOME_CARDS_GUTTER = 12;
/** What shows of the next card. */
export const HOME_CARDS_PEEK = 32;
/** In narrower windows long words need smaller letters. */
export const HOME_ROOMY_WIDTH = 360;
const WIDEST_CARD = 400;

export const getHomeCardWidth = (windowWidth: number): number =>
  Math.min(windowWidth - HOME_CARDS_HORIZONTAL_PADDING - HOME_CARDS_GUTTER - HOME_CARDS_PEEK, WIDEST_CARD);

export const getHomeThematicTileHeight = (cardWidth: number): number => Math.round((cardWidth * 3) / 2);
