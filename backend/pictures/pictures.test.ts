/** @jest-environment node */
import Fastify, { type FastifyInstance } from "fastify";

import { registerPictureRoutes } from "./index";

let app: FastifyInstance;
beforeAll(async () => {
  app = Fastify();
  registerPictureRoutes(app);
  await app.ready();
});
afterAll(() => app.close());

const optimised = (path: string, width: number) =>
  `/web/_vercel/image?url=http://localhost:4810/static${path}&w=${width}&q=75`;

test.each([
  ["a hotel's photo", optimised("/hotels/9529/pool.jpg", 256), 256, 171],
  ["a path with a slash too many", optimised("//addons/spa.jpg", 128), 128, 85],
  ["a scene that nobody drew", optimised("/hotels/9529/helipad.jpg", 128), 128, 85],
  [
    "a market's web host",
    "/web/fr.zelmor.example/_vercel/image?url=https%3A%2F%2Fx%2Fe-card%2Ffr-1.png&w=128",
    128,
    128,
  ],
  ["a chain's plate", optimised("/chain-group/pullman.png", 256), 256, 192],
  ["a width beyond reason", optimised("/cards/visa.png", 99999), 1920, 1229],
  [
    "a tall tile, straight from the static host",
    "/static/superfilters/superfilter-best-pool-fr_app.jpg",
    1080,
    1620,
  ],
])("%s comes in the asked width", async (_name, url, width, height) => {
  const { statusCode, headers, rawPayload } = await app.inject({ url });
  expect([statusCode, headers["content-type"]]).toEqual([200, "image/png"]);
  expect([rawPayload.readUInt32BE(16), rawPayload.readUInt32BE(20)]).toEqual([width, height]);
});

test("icons are vector files that take the app's colour, whatever name is asked", async () => {
  for (const name of [
    "icons/sunrise-v2/spa.svg",
    "addons/icons/pool.svg",
    "equipments/..%2f..%2fpackage.svg",
  ]) {
    const { headers, body } = await app.inject({ url: `/static/${name}` });
    expect(headers["content-type"]).toContain("image/svg+xml");
    expect(body).toMatch(/^<svg[^>]*currentColor/);
  }
});
