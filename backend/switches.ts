/** Slow, failing, refusing, lost and unreachable answers on demand, by path. Set by journeys and on the page "/_dev". */
import { randomUUID } from "node:crypto";

import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import { z } from "zod";

import { matchesPath, pathOf } from "./http/paths";
import { invalid } from "./http/refusal";
import { refusalBody } from "./orders/refusalCodes";

export const EFFECTS = ["slow", "answer", "fail", "refuse", "lost", "unreachable"] as const;

const switchSchema = z.object({
  /** "*" stands for any characters; "/website" may be left out. With a "?" in it, the query must fit too. */
  path: z.string().min(1),
  method: z.string().optional(),
  effect: z.enum(EFFECTS),
  /** Milliseconds to wait first. */
  delay: z.number().min(0).max(120_000).optional(),
  /** Status of "answer" (200), "fail" (500) and "refuse" (400). */
  status: z.number().int().min(200).max(599).optional(),
  /** Body of "answer" and "fail"; null: none. */
  body: z.unknown().optional(),
  /** Business code of "refuse", as "17002"; its `detail` may be given instead. */
  code: z.string().optional(),
  detail: z.string().optional(),
  /** The work is done all the same, so many milliseconds after the answer: a refusal that turns out to be none. */
  doneAfter: z.number().min(0).max(120_000).optional(),
  /** How many requests it meets before it goes away; without it, it stays. */
  times: z.number().int().min(1).optional(),
});

export type Switch = z.infer<typeof switchSchema>;

const SLOW_ANSWER = 3000;

export class Switches {
  private list: Switch[] = [];

  all(): Switch[] {
    return this.list;
  }

  /** A second switch for the same method and path replaces the first. */
  set(added: Switch): void {
    this.remove(added.path, added.method);
    this.list = [...this.list, { ...added }];
  }

  remove(path: string, method?: string): void {
    this.list = this.list.filter((entry) => entry.path !== path || entry.method !== method);
  }

  clear(): void {
    this.list = [];
  }

  /** The first switch that fits, counted down. */
  take(method: string, path: string, address = path): Switch | undefined {
    const found = this.list.find(
      (entry) =>
        matchesPath(entry.path, entry.path.includes("?") ? address : path) &&
        (!entry.method || entry.method.toUpperCase() === method),
    );
    if (found?.times !== undefined) {
      found.times -= 1;
      if (found.times === 0) this.list = this.list.filter((entry) => entry !== found);
    }
    return found;
  }
}

/** Answers in place of the route when a switch says so; returns undefined when the route shall answer. */
export async function applySwitch(
  switches: Switches,
  request: FastifyRequest,
  reply: FastifyReply,
): Promise<FastifyReply | undefined> {
  const path = pathOf(request);
  if (path.startsWith("/_dev")) return undefined;
  const found = switches.take(request.method, path, request.url);
  if (!found) return undefined;
  const { doneAfter } = found;
  if (doneAfter !== undefined) reply.raw.once("close", () => void wait(doneAfter).then(() => work(request)));

  const delay = found.delay ?? (found.effect === "slow" ? SLOW_ANSWER : 0);
  if (delay > 0) await wait(delay);

  switch (found.effect) {
    case "slow":
      return undefined;
    case "lost":
      await work(request);
      return breakOff(reply);
    case "unreachable":
      reply.hijack();
      // Destroying the request itself leaves the connection open once its body has been read.
      request.raw.socket.destroy();
      return reply;
    case "answer":
      return answer(reply, found.status ?? 200, found.body ?? null);
    case "fail":
      return answer(
        reply,
        found.status ?? 500,
        found.body === undefined ? { detail: "Switched to fail" } : found.body,
      );
    case "refuse":
      return answer(
        reply,
        found.status ?? 400,
        found.detail ? { detail: found.detail } : refusalBody(found.code ?? "13008"),
      );
  }
}

function answer(reply: FastifyReply, status: number, body: unknown): FastifyReply {
  reply.code(status);
  return body === null ? reply.send() : reply.send(body);
}

const WORK_HEADER = "x-work-of-a-switch";
const workKey = randomUUID();

/** Whether a switch sent the request on: it has been seen already and meets no switch again. */
export const isWorkOfSwitch = ({ headers }: FastifyRequest) => headers[WORK_HEADER] === workKey;

/** Does what the request asks for, whatever its sender is told. */
async function work({ server, method, url, headers, body }: FastifyRequest): Promise<void> {
  const { "content-length": _length, "transfer-encoding": _encoding, ...kept } = headers;
  await server.inject({
    method: method as "POST",
    url,
    headers: { ...kept, [WORK_HEADER]: workKey },
    ...(body !== undefined && body !== null && { payload: JSON.stringify(body) }),
  });
}

/** The line breaks in the middle of the answer. Browsers repeat by themselves a request that got no answer at all. */
function breakOff(reply: FastifyReply): FastifyReply {
  reply.hijack();
  reply.raw.writeHead(200, { "content-type": "application/json", "content-length": 2 });
  reply.raw.write("{", () => reply.raw.destroy());
  return reply;
}

function wait(milliseconds: number): Promise<void> {
  // The timer alone must not keep a stopping back end alive.
  return new Promise((resolve) => setTimeout(resolve, milliseconds).unref());
}

export function registerSwitchRoutes(app: FastifyInstance, switches: Switches): void {
  app.get("/_dev/switches", () => switches.all());

  app.post("/_dev/switches", (request) => {
    const given = z.array(switchSchema).safeParse([request.body].flat());
    if (!given.success) throw invalid(z.prettifyError(given.error));
    for (const entry of given.data) switches.set(entry);
    return switches.all();
  });

  /** With `path` (and `method`) in the query that one, else all. */
  app.delete("/_dev/switches", (request) => {
    const { path, method } = request.query as { path?: string; method?: string };
    if (path) switches.remove(path, method || undefined);
    else switches.clear();
    return switches.all();
  });
}
