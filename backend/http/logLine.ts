import type { FastifyReply, FastifyRequest } from "fastify";

import { pathOf } from "./paths";

/**
 * What may be logged of a request: its method, path and outcome. Queries, headers and bodies hold passwords, tokens and
 * addresses and stay out, and so does the key of a password reset, which is part of the path.
 */
export function logLine(request: FastifyRequest, reply: FastifyReply): string {
  const path = pathOf(request).replace(/(\/reset-password\/)[^/]+/, "$1…");
  return `${request.method} ${path} ${reply.statusCode} ${Math.round(reply.elapsedTime)} ms`;
}
