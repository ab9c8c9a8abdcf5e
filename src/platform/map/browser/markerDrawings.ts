/**
 * The price markers' pictures. A street map's fonts are those of its service, so the price is drawn into the picture, in
 * the app's font and for the screen's own resolution.
 */
import { Asset } from "expo-asset";

import {
  getMarkerImageName,
  MARKER_FONT_SIZE,
  MARKER_IMAGE_SIZE,
  MARKER_IMAGES,
  MARKER_SCALE,
  MARKER_STRETCH,
  MARKER_TEXT_PADDING,
  type MarkerImageName,
} from "../markerImages";
import type { MapViewProps, MarkerProperties } from "../types";
import { createCanvas, getTextWidth, type Drawing } from "./canvas";

const FONT = `700 ${MARKER_FONT_SIZE}px Manrope`;
const PREFIX = "marker";

export type MarkerPills = Record<string, HTMLImageElement>;

/** Loads what the first marker needs. */
export async function loadMarkerPills(): Promise<MarkerPills> {
  const pills = Object.entries(MARKER_IMAGES).map(async ([name, file]) => {
    const image = new Image();
    image.src = Asset.fromModule(file).uri;
    await image.decode();
    return [name, image] as const;
  });
  const [entries] = await Promise.all([Promise.all(pills), document.fonts.load(FONT)]);
  return Object.fromEntries(entries);
}

/** The picture's name says all that is drawn. */
export const getMarkerDrawingName = (marker: MarkerProperties): string =>
  [PREFIX, getMarkerImageName(marker), marker.formattedMinPrice].join("|");

export function drawMarker(
  drawingName: string,
  pills: MarkerPills,
  textColors: MapViewProps["markerTextColors"],
): Drawing | undefined {
  const [prefix, name, price = ""] = drawingName.split("|") as [string, MarkerImageName, string];
  const pill = pills[name];
  if (prefix !== PREFIX || !pill) return undefined;

  const { left, right } = MARKER_TEXT_PADDING;
  const width = price
    ? (getTextWidth(price, FONT) + left + right) * MARKER_SCALE
    : MARKER_IMAGE_SIZE.width * MARKER_SCALE;
  const height = MARKER_IMAGE_SIZE.height * MARKER_SCALE;
  const { context, finish } = createCanvas(width, height, FONT);

  // The pill's ends as they are, its middle as long as the price asks.
  const [from, to] = MARKER_STRETCH.x;
  const end = MARKER_IMAGE_SIZE.width - to;
  const inFile = pill.naturalWidth / MARKER_IMAGE_SIZE.width;
  const drawPart = (start: number, length: number, x: number, drawnLength: number) =>
    context.drawImage(
      pill,
      start * inFile,
      0,
      length * inFile,
      pill.naturalHeight,
      x,
      0,
      drawnLength,
      height,
    );
  drawPart(0, from, 0, from * MARKER_SCALE);
  drawPart(from, to - from, from * MARKER_SCALE, width - (from + end) * MARKER_SCALE);
  drawPart(to, end, width - end * MARKER_SCALE, end * MARKER_SCALE);

  context.fillStyle =
    name.endsWith("-selected") && !name.startsWith("highlight") ? textColors.selected : textColors.plain;
  context.fillText(price, width / 2, height / 2 + 0.5);
  return finish();
}
