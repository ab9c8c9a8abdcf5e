/**
 * The pictures of the local back end: static content under "/static", and the web site's image optimiser, through which
 * the app asks for them in the width that it needs. All are drawn on demand; none is a file.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";

import { queryNumber, queryText } from "../http/query";
import { notFound } from "../http/refusal";
import { flag, highlight, plate } from "./badges";
import type { Picture } from "./drawing";
import { icon } from "./icons";
import { sceneOf } from "./paths";
import { rendered } from "./render";

const WIDEST = 1920;
/** Of a picture that is asked for without a width. */
const USUAL_WIDTH = 1080;

/** Height for a width of 1. */
function proportions(path: string): number {
  if (path.startsWith("/superfilters/")) return 3 / 2;
  if (path.startsWith("/home/")) return 4 / 5;
  if (path.startsWith("/e-card/")) return 1;
  return 2 / 3;
}

const fileName = (path: string) =>
  path
    .split("/")
    .at(-1)!
    .replace(/\.\w+$/, "")
    .toLowerCase();

function draw(path: string, width: number): Picture {
  if (path.startsWith("/highlights/")) return { svg: highlight(fileName(path)) };
  if (path.startsWith("/flags/")) return { svg: flag(fileName(path), width) };
  if (path.startsWith("/cards/")) return { svg: plate(fileName(path), width, Math.round(width * 0.64)) };
  if (path.startsWith("/chain-group/"))
    return { svg: plate(fileName(path), width, Math.round(width * 0.75)) };
  return sceneOf(path).picture(width, Math.round(width * proportions(path)));
}

/** "//hotels/12/pool.jpg?v=2" and "/static/hotels/12/pool.jpg" are one picture. */
const tidy = (path: string): string => `/${path.replace(/[?#].*$/, "").replace(/^\/+(static\/+)?/, "")}`;

async function sendPicture(reply: FastifyReply, path: string, width: number): Promise<FastifyReply> {
  const size = Math.round(Math.min(WIDEST, Math.max(16, width)));
  const png = await rendered(`${path}@${size}`, () => draw(path, size));
  return reply.type("image/png").header("cache-control", "public, max-age=3600").send(png);
}

/** The path of the optimiser's `url`, a whole address on the static host that may be written without encoding. */
function pathAsked(request: FastifyRequest): string {
  const address = queryText(request.query, "url");
  if (!address) throw notFound("The picture's address is missing.");
  return tidy(address.replace(/^https?:\/\/[^/]+/, ""));
}

export function registerPictureRoutes(app: FastifyInstance): void {
  const optimise = (request: FastifyRequest, reply: FastifyReply) =>
    sendPicture(reply, pathAsked(request), queryNumber(request.query, "w") ?? USUAL_WIDTH);
  app.get("/web/_vercel/image", optimise);
  // A market's own web host.
  app.get("/web/:host/_vercel/image", optimise);

  app.get("/static/*", (request, reply) => {
    const path = tidy((request.params as { "*": string })["*"]);
    if (path.endsWith(".svg")) {
      return reply
        .type("image/svg+xml")
        .header("cache-control", "public, max-age=3600")
        .send(icon(fileName(path)));
    }
    return sendPicture(reply, path, USUAL_WIDTH);
  });
}
