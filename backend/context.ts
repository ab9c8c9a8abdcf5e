/** What every part of the local back end is given: the kept state, the clock, and who asks in which language. */
import type { FastifyRequest } from "fastify";

import type { BackendState } from "./state";

/** The preferences that travel with every call of the app. */
export interface RequestContext {
  /** Language code of the header "X-Zelmor-Language", "en" for one that no record is written in. */
  language: string;
  /** Currency code of the header "X-Zelmor-Currency". */
  currency: string;
  now: Date;
}

export interface BackendContext {
  /** Read it at each request: a reset replaces it. */
  readonly state: BackendState;
  now(): Date;
  /** Address under which the caller reached this back end, without a trailing slash. */
  originOf(request: FastifyRequest): string;
  requestContext(request: FastifyRequest): RequestContext;
}

function headerText(request: FastifyRequest, name: string): string | undefined {
  const value = request.headers[name];
  return Array.isArray(value) ? value[0] : value;
}

export function createContext(state: () => BackendState, now: () => Date): BackendContext {
  return {
    get state() {
      return state();
    },
    now,
    originOf: (request) => `${request.protocol}://${request.host}`,
    requestContext: (request) => ({
      language: headerText(request, "x-zelmor-language")?.trim() || "en",
      currency: headerText(request, "x-zelmor-currency")?.trim().toUpperCase() || "EUR",
      now: now(),
    }),
  };
}
