/** Small pictures that aren't scenes: highlights, card logos and the plates of hotel chains. */
import { dirname, join } from "node:path";

import type { Layer } from "@/design-system/icons/drawings";
import { flags } from "@/design-system/icons/flags";

import { hash } from "../hotels/random";
import { darker } from "./drawing";
import { iconLines } from "./icons";
import { HOUSES } from "./mood";

export const FONT = join(
  dirname(require.resolve("@expo-google-fonts/manrope/package.json")),
  "700Bold",
  "Manrope_700Bold.ttf",
);

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/** An icon on a disc. */
export function highlight(name: string): string {
  const { textile, accent } = HOUSES[hash(name) % 2]!;
  const lines = `<g transform="translate(36 36) scale(2)" fill="none" stroke="${textile}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round">${iconLines(name)}</g>`;
  return svg(120, 120, `<circle cx="60" cy="60" r="60" fill="${accent}" opacity="0.18"/>${lines}`);
}

/** A name on a plate: these stand for logos, which belong to their owners. */
export function plate(name: string, width: number, height: number): string {
  const words = name.replace(/-/g, " ").toUpperCase().split(" ");
  const text = words.length > 1 && name.length > 9 ? words.map((word) => word[0]).join("") : words[0]!;
  const size = Math.min(height * 0.5, (width * 1.35) / text.length);
  const colour = darker(HOUSES[hash(name) % HOUSES.length]!.textile, 0.45);
  const label = `<text x="${width / 2}" y="${height / 2 + size * 0.36}" font-family="Manrope" font-weight="700" font-size="${size}" text-anchor="middle" fill="${colour}">${text}</text>`;
  return svg(
    width,
    height,
    `<rect width="${width}" height="${height}" rx="${height * 0.12}" fill="#ffffff"/>${label}`,
  );
}

const STRIPES = Array.from({ length: 7 }, (_, index) => `M0 ${3 + index * 2.77}h24v1.39H0Z`).join("");
const UNITED_STATES: Layer[] = [
  { path: "M0 3h24v18H0Z", fill: "#FFFFFF" },
  { path: STRIPES, fill: "#B22234" },
  { path: "M0 3h12v9.7H0Z", fill: "#3C3B6E" },
];

/** The middle of a country's flag, as the app's regions show it; a plate for a country without a drawing. */
export function flag(country: string, width: number): string {
  const drawings: Record<string, readonly Layer[]> = {
    ...flags,
    flag_us: UNITED_STATES,
    flag_gb: flags.flag_en,
  };
  const layers = drawings[`flag_${country}`];
  if (!layers) return plate(country, width, width);
  const shapes = layers.map(
    ({ path, fill = "none", stroke = "none", strokeWidth = 0 }) =>
      `<path d="${path}" fill="${fill}" stroke="${stroke}" stroke-width="${strokeWidth}"/>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${width}" viewBox="3 3 18 18">${shapes.join("")}</svg>`;
}
