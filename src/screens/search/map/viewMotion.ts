import { SHEET_HALF_SNAP, SHEET_PEEK_SNAP } from "../list/sheetPlace";

/** Height of a card in the carousel. */
export const CARD_HEIGHT = 334;
/** How far below its place the carousel starts. */
export const SLIDE_DISTANCE = 400;

/** Heights above the lowered sheet. */
const DISMISS_LINE = 30;
const LIST_BUTTON_FADE = 60;
/** Above the half raised sheet. */
const MAP_BUTTON_FADE_START = 50;
const MAP_BUTTON_FADE = 100;

/** Height of the buttons above the bottom of the screen, with no card between. */
export const BUTTON_BOTTOM = SHEET_PEEK_SNAP + 20;
/** Of the card's upper edge, and of the button above it. */
export const CARD_TOP = SHEET_PEEK_SNAP + 16 + CARD_HEIGHT;
export const RAISED_BUTTON_BOTTOM = CARD_TOP + 20;
/** Of the button to the list. */
export const BUTTON_HEIGHT = 42;

/** On the smallest phones the selected hotel's card reaches the header, and the list is pulled up instead. */
export function hasRoomForRaisedButton(windowHeight: number, headerHeight: number): boolean {
  "worklet";
  return windowHeight - RAISED_BUTTON_BOTTOM - BUTTON_HEIGHT >= headerHeight;
}

function toPart(value: number): number {
  "worklet";
  return Math.min(Math.max(value, 0), 1);
}

/** The guest raises the lowered sheet, which puts an end to the selection. */
export function isSheetLifted(previousPosition: number, position: number, windowHeight: number): boolean {
  "worklet";
  const line = windowHeight - SHEET_PEEK_SNAP - DISMISS_LINE;
  return previousPosition >= line && position < line;
}

/** `selection` goes from 0, no hotel selected, to 1. */
export function getListButtonPlace(
  selection: number,
  sheetPosition: number,
  windowHeight: number,
  headerHeight: number,
) {
  "worklet";
  const fadeStart = windowHeight - SHEET_PEEK_SNAP - LIST_BUTTON_FADE;
  const sheet = toPart((sheetPosition - fadeStart) / LIST_BUTTON_FADE);
  const scale = 0.8 + 0.2 * sheet;
  if (!hasRoomForRaisedButton(windowHeight, headerHeight)) {
    return { opacity: sheet * (1 - selection), lift: 0, scale };
  }
  return {
    opacity: selection > 0 ? 1 : sheet,
    lift: selection * (RAISED_BUTTON_BOTTOM - BUTTON_BOTTOM),
    scale: scale + selection * (1 - scale),
  };
}

export function getMapButtonPlace(sheetPosition: number, windowHeight: number) {
  "worklet";
  const fadeStart = windowHeight - SHEET_HALF_SNAP - MAP_BUTTON_FADE_START;
  const opacity = toPart((fadeStart - sheetPosition) / MAP_BUTTON_FADE);
  return { opacity, scale: 0.85 + 0.15 * opacity };
}
