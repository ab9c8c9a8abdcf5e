/**
 * What every operation of both APIs is made of: it describes its request and sends exactly that.
 * Nothing is caught, retried or reported here; a failure reaches the caller as an `HttpFailure`.
 */
import { getBaseClient, type HttpClient, type RequestDescriptor } from "./clients";

export type { RequestDescriptor } from "./clients";

/** Sends a request, through the distribution API's client unless told otherwise, and gives the answer's body. */
export async function send<Body>(
  request: RequestDescriptor,
  getClient: () => HttpClient = getBaseClient,
): Promise<Body> {
  const answer = await getClient().request<Body>(request);
  return answer.data;
}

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
