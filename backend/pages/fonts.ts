/** The app's typeface, for the stand-in web pages. */
import { readFile } from "node:fs/promises";
import path from "node:path";

import type { FastifyInstance } from "fastify";

const FOLDER = path.join(__dirname, "..", "..", "src", "assets", "fonts");
const WEIGHTS = [400, 500, 600, 700];

export const FONT_RULES = WEIGHTS.map(
  (weight) =>
    `@font-face { font-family: Manrope; font-weight: ${weight}; src: url("/static/fonts/${weight}.ttf"); }`,
).join("\n  ");

export function registerFonts(app: FastifyInstance): void {
  for (const weight of WEIGHTS) {
    app.get(`/static/fonts/${weight}.ttf`, async (_request, reply) =>
      reply
        .type("font/ttf")
        .header("cache-control", "public, max-age=3600")
        .send(await readFile(path.join(FOLDER, `Manrope-${weight}.ttf`))),
    );
  }
}
