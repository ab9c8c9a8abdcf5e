/** Sizes of the redesigned header, and how it moves while the page scrolls. */

/** How far the card is pulled up over the photo. */
export const HERO_CARD_OVERLAP = 24;
export const STICKY_HEADER_TOP_PADDING = 6;
export const STICKY_HEADER_BOTTOM_PADDING = 12;
/** Below the safe area. */
export const STICKY_HEADER_CONTENT_HEIGHT = 56;

const HERO_IMAGE_PARALLAX_FACTOR = 0.5;
const HEIGHT_BY_WIDTH = 0.85;
const GREATEST_HEIGHT = 480;
/** The header's ground fades in over this way. */
export const FADE_DISTANCE = 40;

export const getHeroImageHeight = (width: number): number =>
  Math.round(Math.min(width * HEIGHT_BY_WIDTH, GREATEST_HEIGHT));

/** The scroll offset at which the photo's lower edge meets that of the sticky header. */
export const getStickyHeaderVisibleFrom = (heroImageHeight: number, topInset: number): number =>
  heroImageHeight - topInset - STICKY_HEADER_CONTENT_HEIGHT;

function clamp(value: number, least: number, most: number): number {
  "worklet";
  return Math.min(Math.max(value, least), most);
}

/** The photo leaves at half the page's speed, and fades. */
export function getHeroImageMotion(offset: number, imageHeight: number, visibleFrom: number) {
  "worklet";
  return {
    opacity: clamp(1 - offset / visibleFrom, 0, 1),
    shift: clamp(offset, 0, imageHeight) * HERO_IMAGE_PARALLAX_FACTOR,
  };
}

export function getHeaderOpacity(offset: number, visibleFrom: number): number {
  "worklet";
  return clamp((offset - visibleFrom) / FADE_DISTANCE + 1, 0, 1);
}

/** From half opacity on, the header takes the touches between its buttons. */
export function doesHeaderTakeTouches(offset: number, visibleFrom: number): boolean {
  "worklet";
  return offset >= visibleFrom - FADE_DISTANCE / 2;
}
