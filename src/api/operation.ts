/**
 * What every operation of both APIs is made of: it describes its request and sends exactly that.
 * Nothing is retried or reported here; a failure reaches the caller as an `HttpFailure`, an answer that can't be
 * read as a plain error.
 */
import {
  getBaseClient,
  getSearchClient,
  isHttpFailure,
  type HttpClient,
  type RequestDescriptor,
} from "./clients";
import { soundAnswer } from "./soundAnswer";

export { TIME_LIMIT, type RequestDescriptor } from "./clients";

/** Sends a request, through the distribution API's client unless told otherwise, and gives the answer's body. */
export async function send<Body>(
  request: RequestDescriptor,
  getClient: () => HttpClient = getBaseClient,
): Promise<Body> {
  const { data } = await exchange<Body>(getClient(), request);
  if (typeof data === "string" && MARKUP.test(data)) throw unreadable(request);
  return soundAnswer(data) as Body;
}

/** The same for a feed, of the search API: XML, as text. */
export async function loadFeed(request: RequestDescriptor): Promise<string> {
  const { data } = await exchange<string>(getSearchClient(), request);
  if (WEB_PAGE.test(data)) throw unreadable(request);
  return data;
}

/** For what is only read: a guest looks at a skeleton meanwhile. What changes something has `TIME_LIMIT`, the client's own. */
export const READING_TIME_LIMIT = 20_000;

async function exchange<Body>(client: HttpClient, request: RequestDescriptor) {
  const { timeout = request.method === "get" ? READING_TIME_LIMIT : client.defaults.timeout } = request;
  // Loaded by what is sent alone: the journeys describe requests without an app around them.
  const { watchForAbsence } =
    require("@/platform/app-state/watchForAbsence") as typeof import("@/platform/app-state/watchForAbsence");
  const start = performance.now();
  const absence = watchForAbsence();
  try {
    return await client.request<Body>({ ...request, timeout });
  } catch (error) {
    if (isHttpFailure(error) && !error.response) {
      // By the clock, since Android tells a limit as any other lost line.
      const hasTakenAll = performance.now() - start >= (timeout ?? Infinity);
      error.isOverdue = hasTakenAll && !absence.isNoted;
    }
    throw error;
  } finally {
    absence.stop();
  }
}

/** The same for what is to be read: an answer that is neither record nor list is a failure. */
export async function load<Body extends object>(
  request: RequestDescriptor,
  getClient?: () => HttpClient,
): Promise<Body> {
  const body = await send<Body | string | null>(request, getClient);
  if (typeof body !== "object" || body === null) throw unreadable(request);
  return body;
}

/** The same for a list: what comes in its place costs the guest what it was for, and not the whole screen. */
export async function loadList<List extends unknown[]>(
  request: RequestDescriptor,
  getClient?: () => HttpClient,
): Promise<List> {
  const body = await load<List>(request, getClient);
  if (!Array.isArray(body)) throw unreadable(request);
  return body;
}

/** The same for a record by which it is known: one without any of `members` is about something else, and a failure. */
export async function loadRecord<Body extends object>(
  request: RequestDescriptor,
  members: (keyof Body)[],
  getClient?: () => HttpClient,
): Promise<Body> {
  const body = await load<Body>(request, getClient);
  if (!members.some((member) => body[member] !== undefined && body[member] !== null))
    throw unreadable(request);
  return body;
}

/** The same for a record in which each of `members` says something, also as null: one that lacks any isn't that record. */
export async function loadWhole<Body extends object>(
  request: RequestDescriptor,
  members: (keyof Body)[],
): Promise<Body> {
  const body = await load<Body>(request);
  if (members.some((member) => body[member] === undefined)) throw unreadable(request);
  return body;
}

/**
 * A hotel's wireless network may answer in the API's place: with the page on which to sign in, and status 200. It may begin
 * with a comment, a script or a heading.
 */
const MARKUP = /^\s*</;

const WEB_PAGE = /^\s*<(!doctype html|html)/i;

const unreadable = ({ method, url }: RequestDescriptor) => new Error(`Unreadable answer to ${method} ${url}`);

type PathArgument = string | number | { segments: string[] };

/**
 * A request's path. Every argument is percent-encoded here, so that a typed reference or a key from a link stays
 * within its own segment and can't reach another endpoint.
 */
export function path(texts: TemplateStringsArray, ...args: PathArgument[]): string {
  return texts.reduce((soFar, text, index) => soFar + encodeArgument(args[index - 1]!) + text);
}

/** A slug may itself be a path ("france/paris"): its segments are encoded one by one. */
export function slugSegments(slug: string): PathArgument {
  return { segments: slug.split("/") };
}

function encodeArgument(argument: PathArgument): string {
  if (typeof argument === "object") return argument.segments.map(encodeSegment).join("/");
  return encodeSegment(String(argument));
}

function encodeSegment(segment: string): string {
  // An address parser climbs the path at ".." and even at "%2E%2E"; encoded twice it is a name like any other.
  if (segment === "." || segment === "..") return segment.replaceAll(".", "%252E");
  return encodeURIComponent(segment);
}

/** A path followed by ready-made query text; the serialised parameters come after it. */
export function withQueryText(url: string, queryText: string | undefined): string {
  return queryText ? `${url}?${queryText}` : url;
}

/** The credentials of a signed-in user: the `tokenBase64` of the stored session. */
export function basicAuthorization(apiToken: string): { Authorization: string } {
  return { Authorization: `Basic ${apiToken}` };
}

/** Marks a body as a partial update. */
export const mergePatch = { "Content-Type": "application/merge-patch+json" };

/** For the calls that move money, in milliseconds. With a shorter one the guest could pay again while the server still charges. */
export const PAYMENT_TIME_LIMIT = 90_000;
