/** Serves the built browser app: one page for every address of the app, and its scripts, styles and pictures. */
import { existsSync } from "node:fs";
import { readFile, readdir, rename, stat, writeFile } from "node:fs/promises";
import path from "node:path";
import { promisify } from "node:util";
import { gzip } from "node:zlib";

import fastifyStatic from "@fastify/static";
import type { FastifyInstance, FastifyRequest } from "fastify";

import { pathOf } from "./http/paths";

/** Files whose names hold a hash of their content: they never change. */
const HASHED = "_expo/static";
const FILE_NAME = /\.(js|mjs|css|map|json|xml|txt|html|ico|png|jpe?g|webp|gif|svg|ttf|otf|woff2?|wasm)$/i;

export async function registerBrowserApp(app: FastifyInstance, folder: string): Promise<void> {
  const root = path.resolve(folder);
  if (!existsSync(path.join(root, "index.html"))) {
    throw new Error(`There is no built browser app in ${folder} (no index.html).`);
  }
  await compressScripts(path.join(root, HASHED));
  await app.register(fastifyStatic, {
    root,
    preCompressed: true,
    cacheControl: false,
    setHeaders(response, file) {
      const isHashed = path.relative(root, file).split(path.sep).join("/").startsWith(HASHED);
      response.setHeader("cache-control", isHashed ? "public, max-age=31536000, immutable" : "no-cache");
    },
  });
}

/** A page load of any of the app's addresses; a missing script or picture must stay a 404, or the browser runs HTML. */
export function isPageLoad(request: FastifyRequest): boolean {
  const accept = request.headers.accept ?? "*/*";
  return (
    (request.method === "GET" || request.method === "HEAD") &&
    !FILE_NAME.test(pathOf(request)) &&
    !/^\/(_expo|assets)\//.test(pathOf(request)) &&
    (accept.includes("text/html") || accept.includes("*/*"))
  );
}

/** Writes a compressed twin beside each script once; the scripts shrink to a third. */
async function compressScripts(folder: string): Promise<void> {
  if (!existsSync(folder)) return;
  const names = await readdir(folder, { recursive: true });
  const scripts = names.filter((name) => /\.(js|css)$/.test(name)).map((name) => path.join(folder, name));
  await Promise.all(
    scripts.map(async (file) => {
      const twin = `${file}.gz`;
      if (existsSync(twin) || (await stat(file)).size < 10_000) return;
      try {
        await writeFile(`${twin}.part`, await promisify(gzip)(await readFile(file)));
        await rename(`${twin}.part`, twin);
      } catch {
        // A folder that can't be written to is served uncompressed.
      }
    }),
  );
}
