/**
 * The last requests as they arrived, so that a check can compare what the app sent with what it should send.
 * They are kept in memory only, unmasked on purpose; nothing of them is ever logged or written.
 */
import type { FastifyInstance, FastifyRequest } from "fastify";

import { matchesPath, pathOf } from "./http/paths";
import { queryNumber, queryText } from "./http/query";

export interface ReceivedRequest {
  method: string;
  path: string;
  headers: Record<string, unknown>;
  query: unknown;
  body: unknown;
  receivedAt: string;
}

const KEPT = 500;

export class Echo {
  private received: ReceivedRequest[] = [];

  record(request: FastifyRequest, at: Date): void {
    this.received.push({
      method: request.method,
      path: pathOf(request),
      headers: { ...request.headers },
      query: request.query,
      body: request.body ?? null,
      receivedAt: at.toISOString(),
    });
    if (this.received.length > KEPT) this.received.shift();
  }

  /** Oldest first; `path` may hold "*". */
  list(filter: { path?: string; method?: string; last?: number } = {}): ReceivedRequest[] {
    const found = this.received.filter(
      (request) =>
        (!filter.path || matchesPath(filter.path, request.path)) &&
        (!filter.method || filter.method.toUpperCase() === request.method),
    );
    return filter.last === undefined ? found : found.slice(-filter.last);
  }

  clear(): void {
    this.received = [];
  }
}

export function registerEchoRoutes(app: FastifyInstance, echo: Echo): void {
  app.get("/_dev/echo", (request) =>
    echo.list({
      path: queryText(request.query, "path"),
      method: queryText(request.query, "method"),
      last: queryNumber(request.query, "last"),
    }),
  );
  app.delete("/_dev/echo", (_request, reply) => {
    echo.clear();
    return reply.code(204).send();
  });
}
