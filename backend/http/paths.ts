import type { FastifyRequest } from "fastify";

/** A request's path without its query. */
export const pathOf = (request: FastifyRequest): string => request.url.split("?", 1)[0] ?? "/";

/**
 * Whether a path fits a pattern in which "*" stands for any characters. The API's own paths may be written without
 * their "/website".
 */
export function matchesPath(pattern: string, path: string): boolean {
  const expression = pattern.split("*").map(escape).join(".*");
  const start = pattern.startsWith("/") || pattern.startsWith("*") ? "" : "/";
  return new RegExp(`^(/website)?${start}${expression}$`).test(path);
}

function escape(text: string): string {
  return text.replace(/[.*+?^${}()|[\]\\]/g, "\\$&");
}
