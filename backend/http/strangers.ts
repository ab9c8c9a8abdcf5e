/**
 * Who gets no answer. A browser sends requests of any web page to this machine, too, and what they ask for is done even
 * where the page may not read the answer: it could fetch what was typed into the app, or reset everything.
 */
import { isIP } from "node:net";

import type { FastifyInstance, FastifyRequest } from "fastify";

import { Refusal } from "./refusal";

/** The app itself reads them, also in a phone's browser. */
const DEVELOPERS_PATHS_FOR_ALL = ["/_dev/flags", "/_dev/remote-config"];

const THIS_MACHINE = /^(localhost|(::ffff:)?127(\.\d+){3}|\[?::1\]?)$/;

const hostNameOf = (address: string) => (URL.canParse(address) ? new URL(address).hostname : "");

function isFromThisMachine({ socket: { remoteAddress, localAddress } }: FastifyRequest): boolean {
  if (remoteAddress === undefined) return false;
  // It may have called itself by its address in the network.
  return THIS_MACHINE.test(remoteAddress) || remoteAddress === localAddress;
}

function findObjection(request: FastifyRequest): string | undefined {
  const { host, origin } = request.headers;
  const ownName = hostNameOf(`http://${host}`);
  // Whoever owns a name can make it point here; the page would then count as one of ours.
  if (ownName !== "localhost" && !isIP(ownName.replace(/^\[|\]$/g, ""))) {
    return `Use "localhost" or this machine's IP address, not "${host}".`;
  }
  const askingName = origin === undefined ? ownName : hostNameOf(origin);
  if (askingName !== ownName && !(THIS_MACHINE.test(askingName) && THIS_MACHINE.test(ownName))) {
    return `Pages of ${origin} get no answer here.`;
  }
  // The route, not the address as it was sent: that may be written in many ways.
  const route = request.routeOptions.url ?? "";
  const isForDevelopers = /^\/_dev(\/|$)/.test(route) && !DEVELOPERS_PATHS_FOR_ALL.includes(route);
  if (isForDevelopers && !isFromThisMachine(request)) return "Only this machine may ask for that.";
  return undefined;
}

/** To be called before anything else that looks at requests. */
export function refuseStrangers(app: FastifyInstance): void {
  app.addHook("onRequest", async (request) => {
    const detail = findObjection(request);
    if (detail) throw new Refusal(403, { detail });
  });
}
