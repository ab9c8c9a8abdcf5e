/**
 * The one HTTP client of each API. Both are created once, at start-up; everyone else asks for them when a request
 * is sent, so nothing is bound to a client while modules load.
 */
import { create, isAxiosError, type AxiosInstance, type CreateAxiosDefaults } from "axios";

import { settings } from "@/settings";

import { serializeQuery } from "./query";

export type HttpClient = AxiosInstance;

/** What request an operation sends, without sending it. */
export interface RequestDescriptor {
  method: "get" | "post" | "put" | "patch" | "delete";
  /** Relative to the client's base address, path arguments filled in. */
  url: string;
  params?: QueryParams;
  data?: unknown;
  headers?: Record<string, string>;
  signal?: AbortSignal;
  /** Milliseconds after which no answer counts as lost, in place of the usual limits. */
  timeout?: number;
}

/** Interfaces have no index signature of their own, hence `object`. */
export type QueryParams = object;

/**
 * What a failed request rejects with. Without `response` no answer arrived: no network, connection refused, or the
 * request was cancelled.
 */
export interface HttpFailure extends Error {
  isAxiosError: boolean;
  /** The request as the operation described it: `method` in lower case, `url` still relative. */
  config?: { method?: string; url?: string; headers?: object };
  response?: { status: number; data?: unknown };
  /** No answer came in all the time that the request had, with the guest there. */
  isOverdue?: boolean;
}

export function isHttpFailure(value: unknown): value is HttpFailure {
  return isAxiosError(value);
}

let baseClient: HttpClient | undefined;
let searchClient: HttpClient | undefined;

/** Creates the client of the distribution API. Headers in `options` are laid over the default ones. */
export function initBaseClient(baseAddress: string, options: CreateAxiosDefaults = {}): void {
  baseClient = createClient(baseAddress, options);
}

export function getBaseClient(): HttpClient {
  if (!baseClient) throw new Error("baseClient is not initialize");
  return baseClient;
}

/** Creates the client of the search API. Headers in `options` are laid over the default ones. */
export function initSearchClient(baseAddress: string, options: CreateAxiosDefaults = {}): void {
  searchClient = createClient(baseAddress, options);
}

export function getSearchClient(): HttpClient {
  if (!searchClient) throw new Error("searchClient is not initialize");
  return searchClient;
}

/** Changes a header that every later request of both clients carries; requests under way keep theirs. */
export function setDefaultHeader(name: "X-Zelmor-Language" | "X-Zelmor-Currency", value: string): void {
  getBaseClient().defaults.headers.common[name] = value;
  getSearchClient().defaults.headers.common[name] = value;
}

/** As long as iPhones wait by themselves. Android has no limit of its own: on a dead line it would wait for ever. */
export const TIME_LIMIT = 60_000;

function createClient(baseURL: string, { headers, ...options }: CreateAxiosDefaults): HttpClient {
  const client = create({
    paramsSerializer: { serialize: serializeQuery },
    // An operation's path can begin with two slashes when an argument is odd; it must never name another host.
    allowAbsoluteUrls: false,
    timeout: TIME_LIMIT,
    ...options,
    baseURL,
  });
  // Writable later under `common`, which any per-request header overrides.
  client.defaults.headers.common = {
    ...client.defaults.headers.common,
    Accept: "application/json",
    "X-Zelmor-Language": "fr",
    "X-Zelmor-Currency": "EUR",
    "X-Zelmor-Domain": settings.apiDomain,
    ...(headers as Record<string, string> | undefined),
  };
  return client;
}
