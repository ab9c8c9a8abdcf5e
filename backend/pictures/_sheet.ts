import { Resvg } from "@resvg/resvg-js";
import { writeFileSync } from "node:fs";
import { sceneOf } from "./paths";
const [, , out, ...names] = process.argv;
const hotels = [10966, 20002, 20005, 11100, 9529, 20020];
const cells: string[] = [];
const W = 400,
  H = Math.round((400 * 2) / 3);
let i = 0;
for (const name of names)
  for (const h of hotels.slice(0, Number(process.env.N ?? 4))) {
    const svg = sceneOf(name.startsWith("/") ? name : `/hotels/${h}/${name}.jpg`).svg(W, H);
    const t = Date.now();
    const png = new Resvg(svg, { fitTo: { mode: "original" } }).render().asPng();
    if (i < 1) console.log(name, svg.length, png.length, Date.now() - t + "ms");
    cells.push(
      `<image x="${(i % 4) * (W + 6)}" y="${Math.floor(i / 4) * (H + 6)}" width="${W}" height="${H}" href="data:image/png;base64,${png.toString("base64")}"/>`,
    );
    i++;
  }
const rows = Math.ceil(i / 4);
const sheet = `<svg xmlns="http://www.w3.org/2000/svg" width="${4 * (W + 6)}" height="${rows * (H + 6)}">${cells.join("")}</svg>`;
writeFileSync(out, new Resvg(sheet).render().asPng());
