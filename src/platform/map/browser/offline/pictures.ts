/** Names and ground of the offline map, which has no service for fonts and pictures to ask. */
import { createCanvas, getTextWidth, type Drawing } from "../canvas";

const LABELS = {
  city: { font: "700 13px Manrope", color: "#54545D" },
  district: { font: "600 11px Manrope", color: "#8683A3" },
};

/** A name's picture is called "label|city|Paris". */
export const LABEL = "label";
export const GRID = "grid";

export function drawLabel(drawingName: string): Drawing | undefined {
  const [prefix, kind, text = ""] = drawingName.split("|") as [string, keyof typeof LABELS, string];
  return prefix === LABEL ? writeName(text, LABELS[kind]) : undefined;
}

function writeName(text: string, { font, color }: { font: string; color: string }): Drawing {
  const width = getTextWidth(text, font);
  const { context, finish } = createCanvas(width + 8, 20, font);
  context.lineJoin = "round";
  context.lineWidth = 3;
  context.strokeStyle = "#FFFFFFCC";
  context.strokeText(text, width / 2 + 4, 10);
  context.fillStyle = color;
  context.fillText(text, width / 2 + 4, 10);
  return finish();
}

/** Fine lines that show how far and how fast the map moves where there is nothing else to see. */
export function drawGrid(): Drawing {
  const side = 64;
  const { context, finish } = createCanvas(side, side, "");
  context.fillStyle = "#ECEAF2";
  context.fillRect(0, 0, side, 1);
  context.fillRect(0, 0, 1, side);
  return finish();
}
