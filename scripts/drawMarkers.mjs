/**
 * Draws the pills of the map's markers: `node scripts/drawMarkers.mjs`, after a change here.
 *
 * A pill is stretched in its middle to fit a price, so `src/platform/map/markerImages.ts` holds the same sizes.
 */
import { writeFileSync } from "node:fs";
import path from "node:path";
import { Resvg } from "@resvg/resvg-js";

const FOLDER = path.join(import.meta.dirname, "../src/assets/map");
const WIDTH = 50;
const HEIGHT = 41;
/** Room for the shadow. */
const MARGIN = 7;

// The tokens pureCloud, shadowBlack, purpleDawn and sunshineYellow, and the Lumivale gradient.
const WHITE = "#FFFFFF";
const BLACK = "#292935";
const PURPLE = "#6E69AC";
const YELLOW = "#FFC536";
const LUMIVALE = ["#6E87C5", "#DFC7E2", "#E1B6C2", "#CD9DC5", "#529BCF"];

const PILLS = {
  newMarker: { fill: WHITE, border: "#29293522", borderWidth: 0.75 },
  newMarkerSelected: { fill: BLACK, border: WHITE, borderWidth: 1.5 },
  newMarkerLumivale: { fill: WHITE, border: "url(#lumivale)", borderWidth: 2 },
  newMarkerLumivaleSelected: { fill: PURPLE, border: WHITE, borderWidth: 1.5 },
  newMarkerHighlight: { fill: YELLOW, border: WHITE, borderWidth: 1.5 },
  newMarkerHighlightSelected: { fill: YELLOW, border: BLACK, borderWidth: 2 },
};

function drawPill({ fill, border, borderWidth }) {
  const stops = LUMIVALE.map(
    (color, i) => `<stop offset="${i / (LUMIVALE.length - 1)}" stop-color="${color}"/>`,
  );
  const height = HEIGHT - 2 * MARGIN;
  const rect = (inset, attributes) =>
    `<rect x="${MARGIN + inset}" y="${MARGIN + inset}" width="${WIDTH - 2 * MARGIN - 2 * inset}"
      height="${height - 2 * inset}" rx="${height / 2 - inset}" ${attributes}/>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}">
    <defs>
      <linearGradient id="lumivale">${stops.join("")}</linearGradient>
      <filter id="shadow" x="-30%" y="-40%" width="160%" height="180%"><feGaussianBlur stdDeviation="1.8"/></filter>
    </defs>
    <g transform="translate(0 1.5)">${rect(0, `fill="${BLACK}" fill-opacity="0.32" filter="url(#shadow)"`)}</g>
    ${rect(0, `fill="${fill}"`)}
    ${rect(borderWidth / 2, `fill="none" stroke="${border}" stroke-width="${borderWidth}"`)}
  </svg>`;
}

for (const [name, pill] of Object.entries(PILLS)) {
  const svg = drawPill(pill);
  for (const scale of [1, 2, 3]) {
    const picture = new Resvg(svg, { fitTo: { mode: "zoom", value: scale } }).render().asPng();
    writeFileSync(path.join(FOLDER, `${name}${scale === 1 ? "" : `@${scale}x`}.png`), picture);
  }
}
