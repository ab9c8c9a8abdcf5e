/**
 * Remote configuration and A/B flags for the browser build, from one file that a developer edits while everything
 * runs: it is read again at each request.
 */
import { readFile } from "node:fs/promises";
import path from "node:path";

import type { FastifyInstance } from "fastify";
import { z } from "zod";

import { Refusal } from "../http/refusal";

export const CONFIG_FILE = path.join(__dirname, "remote-config.json");

const configSchema = z.object({
  flags: z.record(z.string(), z.enum(["on", "off"])),
  remoteConfig: z.record(z.string(), z.unknown()),
});

async function readConfig(file: string) {
  try {
    return configSchema.parse(JSON.parse(await readFile(file, "utf8")));
  } catch (error) {
    const reason = error instanceof z.ZodError ? z.prettifyError(error) : String(error);
    throw new Refusal(500, { detail: `${path.basename(file)} cannot be used: ${reason}` });
  }
}

/** The service holds texts only: a market record travels as its JSON text, but is written as an object in the file. */
function asText(value: unknown): string {
  return typeof value === "string" ? value : JSON.stringify(value);
}

export function registerConfigRoutes(app: FastifyInstance, file: string): void {
  app.get("/_dev/flags", async () => (await readConfig(file)).flags);

  app.get("/_dev/remote-config", async () => {
    const { remoteConfig } = await readConfig(file);
    return Object.fromEntries(Object.entries(remoteConfig).map(([key, value]) => [key, asText(value)]));
  });
}
