import type { FastifyInstance } from "fastify";

export const DEFAULT_PORT = 4810;
const PORTS_TRIED = 50;

/** Listens on the first free port from `port` on; returns the address to open. */
export async function listenOnFreePort(
  app: FastifyInstance,
  { port = DEFAULT_PORT, host = "127.0.0.1" }: { port?: number; host?: string } = {},
): Promise<string> {
  for (let candidate = port; candidate < port + PORTS_TRIED; candidate += 1) {
    try {
      await app.listen({ port: candidate, host });
      return `http://localhost:${candidate}`;
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== "EADDRINUSE") throw error;
    }
  }
  throw new Error(`No free port from ${port} to ${port + PORTS_TRIED - 1}.`);
}
