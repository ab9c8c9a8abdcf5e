/**
 * The local back end: both of the brand's APIs under "/website", the browser app, the pictures, the web pages that the
 * app opens, and the developer's switches under "/_dev". One process, everything in memory.
 */
import fastifyCors from "@fastify/cors";
import Fastify, { type FastifyInstance, type FastifyReply, type FastifyRequest } from "fastify";

import { registerFavouriteRoutes } from "./accounts/favouriteRoutes";
import { registerAccountRoutes } from "./accounts/routes";
import { isPageLoad, registerBrowserApp } from "./browserApp";
import { CONFIG_FILE, registerConfigRoutes } from "./config/routes";
import { registerGiftCardRoutes } from "./content/giftCardRoutes";
import { registerContentRoutes } from "./content/routes";
import { createContext, type BackendContext } from "./context";
import { Echo, registerEchoRoutes } from "./echo";
import { registerHotelRoutes } from "./hotels";
import { logLine } from "./http/logLine";
import { pathOf } from "./http/paths";
import { Refusal } from "./http/refusal";
import { refuseStrangers } from "./http/strangers";
import { registerBookingRoutes } from "./orders/bookingRoutes";
import { registerCheckoutRoutes } from "./orders/checkoutRoutes";
import { registerPaymentRoutes } from "./orders/paymentRoutes";
import { registerReviewRoutes } from "./orders/reviewRoutes";
import { registerAssistantPages } from "./pages/assistantPages";
import { registerBrandPages } from "./pages/brandPages";
import { registerDeveloperPage } from "./pages/developerPage";
import { registerFonts } from "./pages/fonts";
import { registerPaymentPages } from "./pages/paymentPages";
import { registerPictureRoutes } from "./pictures";
import { seededState } from "./seed";
import { registerStateRoutes } from "./stateRoutes";
import { applySwitch, isWorkOfSwitch, registerSwitchRoutes, Switches } from "./switches";

/** What answers under "/website". */
const API: ((api: FastifyInstance, context: BackendContext) => void)[] = [
  registerAccountRoutes,
  registerFavouriteRoutes,
  registerCheckoutRoutes,
  registerPaymentRoutes,
  registerBookingRoutes,
  registerReviewRoutes,
  registerGiftCardRoutes,
  registerContentRoutes,
  registerHotelRoutes,
];

export interface BackendOptions {
  /** Folder of the built browser app; without it only the APIs and pages answer. */
  appFolder?: string;
  /** Where remote configuration and A/B flags are read from. */
  configFile?: string;
  /** One line for each request, with nothing secret in it. */
  log?: (line: string) => void;
  now?: () => Date;
}

export async function createBackend(options: BackendOptions = {}): Promise<FastifyInstance> {
  const now = options.now ?? (() => new Date());
  const echo = new Echo();
  const switches = new Switches();
  let state = seededState(now());
  const context = createContext(() => state, now);

  const app = Fastify({
    // Open connections of a browser would otherwise hold up a stop.
    forceCloseConnections: true,
    routerOptions: { ignoreTrailingSlash: true },
  });
  acceptJsonBodies(app);
  refuseStrangers(app);
  await app.register(fastifyCors, {
    origin: true,
    methods: ["GET", "HEAD", "POST", "PUT", "PATCH", "DELETE"],
  });

  // A request that ends at the "not found" handler passes this hook twice.
  const seen = new WeakSet<FastifyRequest>();
  app.addHook("preHandler", async (request, reply) => {
    if (seen.has(request) || isWorkOfSwitch(request) || !isForBrand(pathOf(request))) return undefined;
    seen.add(request);
    echo.record(request, now());
    return applySwitch(switches, request, reply);
  });
  app.addHook("onResponse", async (request, reply) => {
    if (isForBrand(pathOf(request))) options.log?.(logLine(request, reply));
  });
  app.setErrorHandler((error, request, reply) => answerError(error, request, reply, options.log));

  registerEchoRoutes(app, echo);
  registerSwitchRoutes(app, switches);
  registerConfigRoutes(app, options.configFile ?? CONFIG_FILE);
  registerDeveloperPage(app);
  registerStateRoutes(app, context);
  app.post("/_dev/reset", (_request, reply) => {
    state = seededState(now());
    echo.clear();
    switches.clear();
    return reply.code(204).send();
  });

  registerPictureRoutes(app);
  registerFonts(app);
  registerBrandPages(app);
  registerAssistantPages(app);
  registerPaymentPages(app);
  await app.register(
    async (api) => {
      for (const register of API) register(api, context);
    },
    { prefix: "/website" },
  );

  if (options.appFolder) await registerBrowserApp(app, options.appFolder);
  app.setNotFoundHandler((request, reply) => {
    // Browsers ask for it unasked and would report an error.
    if (pathOf(request) === "/favicon.ico") return reply.code(204).send();
    const isAppAddress = !/^\/(website|static|_dev)(\/|$)/.test(pathOf(request));
    if (options.appFolder && isAppAddress && isPageLoad(request)) return reply.sendFile("index.html");
    return reply.code(404).send({ detail: `There is no ${request.method} ${pathOf(request)}` });
  });
  return app;
}

/** Calls of the app to the brand's services, as opposed to its own files, pictures and the developer's paths. */
function isForBrand(path: string): boolean {
  return /^\/(website|web|tags|help|assistant)(\/|$)/.test(path) && !path.includes("/_vercel/image");
}

/** Merge patches are JSON too, and a call without a body may still announce JSON. */
function acceptJsonBodies(app: FastifyInstance): void {
  const parse = app.getDefaultJsonParser("error", "error");
  app.removeContentTypeParser("application/json");
  app.addContentTypeParser(
    ["application/json", "application/merge-patch+json"],
    { parseAs: "string" },
    (request, body, done) => {
      if (body === "") done(null, undefined);
      else parse(request, body as string, done);
    },
  );
}

function answerError(
  error: unknown,
  request: FastifyRequest,
  reply: FastifyReply,
  log: BackendOptions["log"],
): FastifyReply {
  if (error instanceof Refusal) {
    reply.code(error.status);
    return error.body === undefined ? reply.send() : reply.send(error.body);
  }
  const { statusCode, message, stack } = error as Error & { statusCode?: number };
  if (statusCode && statusCode < 500) return reply.code(statusCode).send({ detail: message });
  // A fault of this back end itself: the developer must see it.
  (log ?? console.error)(`${logLine(request, reply)}\n${stack ?? message}`);
  return reply.code(500).send({ detail: "The local back end failed; its log says why." });
}
