/**
 * Stand-ins for the web pages that the app opens: the brand's sites ("/web", a market's site is "/web/<its host>"), the
 * help centre and the tag manager's invitation service. They say what they stand for.
 */
import type { FastifyInstance, FastifyReply } from "fastify";

import { legalText } from "../content/legalTexts";
import { queryText } from "../http/query";
import { giftCardPage } from "./giftCardPages";
import { escapeHtml, sendPage } from "./html";

const NOTE = `<p class="note">This page stands in for Zelmor's web site while you try the app on your own machine.</p>`;

const send = (reply: FastifyReply, title: string, content: string): FastifyReply =>
  sendPage(reply, title, `${NOTE}<h1>${escapeHtml(title)}</h1>\n${content}`);

/** The page under a path of any of the brand's sites. */
function webPage(path: string, query: unknown): { title: string; content: string } | undefined {
  const [, host = "", slug = ""] = /^(?:\/([^/]+))?\/pages\/zelmor\/([^/]+)$/.exec(path) ?? [];
  const legal = legalText(slug, host);
  if (legal) return { title: legal.title, content: legal.text };
  if (path.endsWith("/how-it-works")) {
    return {
      title: "How it works",
      content: `<ol><li>Choose a day and a place.</li><li>Choose a room, a pool or a spa for a few hours.</li>
<li>Book, arrive, and enjoy your afternoon.</li></ol>`,
    };
  }
  if (path.endsWith("/gift-card/tunnel")) return giftCardPage(path, query);
  const hotel = /\/hotels?\/([^/]+)$/.exec(path)?.[1];
  if (hotel) {
    return {
      title: "A hotel's page",
      content: `<p>Here the web site shows the hotel <b>${escapeHtml(hotel)}</b>.</p>`,
    };
  }
  return undefined;
}

export function registerBrandPages(app: FastifyInstance): void {
  app.get("/web", (_request, reply) => send(reply, "Zelmor", "<p>The brand's home page.</p>"));
  app.get("/web/*", (request, reply) => {
    const path = `/${(request.params as { "*": string })["*"]}`.replace(/\/+$/, "");
    const found = webPage(path, request.query);
    if (found) return send(reply, found.title, found.content);
    return send(reply, "Zelmor", `<p>The web site's page <code>${escapeHtml(path)}</code> opens here.</p>`);
  });

  app.get("/help/*", (request, reply) => {
    const isRequestForm = request.url.includes("/requests/new");
    return isRequestForm
      ? send(reply, "Write to us", "<p>The help centre's request form opens here.</p>")
      : send(reply, "Help centre", "<p>The help centre's articles open here.</p>");
  });

  /** A guest who liked the stay is invited to write a public review. */
  app.get("/tags/truspilot/invitation-links", (request) => ({
    ok: queryText(request.query, "bookingRef") !== undefined,
    link: `${request.protocol}://${request.host}/web/review-invitation`,
  }));
}
