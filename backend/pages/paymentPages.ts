/**
 * Stand-ins for the payment vendors' own pages: the form that stores a card as a guarantee, and the bank's page to which
 * a regional method leads. Nobody types a card here, so that no real one is ever sent.
 */
import type { FastifyInstance } from "fastify";

import { pathOf } from "../http/paths";
import { queryText } from "../http/query";
import { escapeHtml, sendPage } from "./html";

const NOTE = `<p class="note">This page stands in for the payment vendor's. No money moves and no card is asked for.</p>`;

/** Back to the app or to its browser build, and never to a script. */
const RETURN_ADDRESS = /^(zelmor|adyencheckout|https?):\/\//;

const choice = (label: string, address: string) =>
  `<p><a class="button" href="${escapeHtml(address)}">${escapeHtml(label)}</a></p>`;

/** The app reads the outcome from these elements; inside a frame the page itself tells the app. */
function cardOutcome(isStored: boolean): string {
  const outcome = isStored
    ? { error: "false", pciToken: `tok_${Date.now().toString(36)}`, reason: null }
    : { error: "true", pciToken: null, reason: "This card was refused." };
  const elements = [
    `<p id="error" data-error="${outcome.error}">${isStored ? "Your card is stored." : "Your card was refused."}</p>`,
    outcome.pciToken ? `<span id="pciToken" data-pcitoken="${outcome.pciToken}"></span>` : "",
    outcome.reason ? `<span id="reason" data-reason="${outcome.reason}"></span>` : "",
  ];
  const message = JSON.stringify({ ...outcome, cardType: "VISA" });
  return `${elements.join("\n")}
<script>if (window.parent !== window) window.parent.postMessage(${JSON.stringify(message)}, "*");</script>`;
}

export function registerPaymentPages(app: FastifyInstance): void {
  app.get("/web/card-entry/:uuid", (request, reply) => {
    const outcome = queryText(request.query, "card");
    const content = outcome
      ? cardOutcome(outcome === "good")
      : choice("Use a card that works", `${pathOf(request)}?card=good`) +
        choice("Use a card that is refused", `${pathOf(request)}?card=refused`);
    return sendPage(reply, "Your card", `${NOTE}<h1>Your card</h1>${content}`);
  });

  /** The page goes back to the address that the app gave with its payment. */
  app.get("/web/bank/:uuid", (request, reply) => {
    const given = queryText(request.query, "returnUrl") ?? "";
    const returnUrl = RETURN_ADDRESS.test(given) ? given : "zelmor://adyen";
    const back = (result: string) =>
      `${returnUrl}${returnUrl.includes("?") ? "&" : "?"}redirectResult=${result}`;
    const content =
      choice("Pay", back(`paid-${Date.now().toString(36)}`)) + choice("Refuse", back("declined"));
    return sendPage(reply, "Your bank", `${NOTE}<h1>Your bank</h1>${content}`);
  });
}
