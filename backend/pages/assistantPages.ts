/**
 * A stand-in for the brand's assistant. It shows what the app told it about the guest, and offers a link or a message of
 * every kind that the real one may come up with.
 */
import type { FastifyInstance, FastifyRequest } from "fastify";

import { HOTELS } from "../hotels/seed/hotels";
import { escapeHtml, sendPage } from "./html";

const BRAND = "https://www.zelmor.example";
const SOME_HOTEL = HOTELS[0]!;

/** The same machine under its other name: to a browser that is somebody else's site. */
function addressElsewhere(request: FastifyRequest): string {
  const [host, port] = request.host.split(":");
  return `${request.protocol}://${host === "localhost" ? "127.0.0.1" : "localhost"}:${port}/assistant/elsewhere`;
}

const STYLE = `<style>
  .said { max-width: 88%; margin: 0 0 12px; padding: 12px 16px; border-radius: 4px 18px 18px 18px; background: #f1efff; }
  .said dl { display: grid; grid-template-columns: auto 1fr; gap: 6px 14px; margin: 10px 0 0; font-size: 14px; }
  .said dt { color: #54545d; }
  .said dd { margin: 0; overflow-wrap: anywhere; font-weight: 600; }
  .answers { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px; margin: 16px 0; }
  .answers a, .answers button { border: 1px solid #6e69ac; border-radius: 20px; padding: 8px 14px; background: #fff;
    color: #6e69ac; font-size: 14px; font-weight: 600; text-decoration: none; }
</style>`;

/** Draws the app's context where the page has a place for it. */
const SHOW_CONTEXT = `<script>
const context = window.__ZELMOR_NATIVE__;
const priceOf = ({ amount, subunitDivisor, currency }) => (amount / subunitDivisor).toFixed(2) + " " + currency;
const rows = context ? [
  ["Device", context.amp_device_id],
  ["Session", context.amp_session_id],
  ["Favourites", context.favoriteHotelIds && context.favoriteHotelIds.join(", ")],
  ["Position", context.geolocation && context.geolocation.lat + ", " + context.geolocation.lon],
  ...(context.lastBookings || []).map((booking) =>
    ["Booking", [booking.hotelName, booking.hotelCity, booking.timeslot, priceOf(booking.price)].join(", ")]),
].filter(([, value]) => value !== undefined) : [["Context", "none"]];
document.getElementById("context").replaceChildren(...rows.flatMap(([name, value]) => {
  const term = document.createElement("dt");
  const text = document.createElement("dd");
  term.textContent = name;
  text.textContent = value;
  return [term, text];
}));
function tell(message) {
  const text = typeof message === "string" ? message : JSON.stringify(message);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else window.parent.postMessage(text, "*");
}
</script>`;

const assistant = (elsewhere: string) => `${STYLE}
<p class="note">This page stands in for Zelmor's assistant while you try the app on your own machine.</p>
<div class="said">Hello! This is what the app told me about you:<dl id="context"></dl></div>
<div class="said">How about an afternoon at ${escapeHtml(SOME_HOTEL.name)}?</div>
<div class="answers">
  <a target="_blank" href="${BRAND}/hotels/${SOME_HOTEL.slug}/">Show me the hotel</a>
  <a href="${BRAND}/hotels/${SOME_HOTEL.slug}">The same, in this page</a>
  <button onclick="window.open('${BRAND}/hotels/${SOME_HOTEL.slug}')">The same, in a new window</button>
  <a target="_blank" href="${BRAND}/search/${SOME_HOTEL.city.slug}?page=2">Other hotels there</a>
  <a target="_blank" href="${BRAND}/account/favorites">My favourites</a>
  <a target="_blank" href="tel:+33102030405">Call somebody</a>
</div>
<div class="said">I also know other places on the web, which open here.</div>
<div class="answers">
  <a href="/assistant?again">Start again</a>
  <a target="_blank" href="${escapeHtml(elsewhere)}">Somebody else's site</a>
  <button onclick="tell('hello'); tell({ type: 'wave' }); tell({ type: 'navigate' })">Say what the app ignores</button>
</div>
${SHOW_CONTEXT}`;

const SOMEBODY_ELSE = `${STYLE}
<h1>Somebody else's site</h1>
<p>The app must tell this page nothing and do nothing for it.</p>
<dl class="said" id="context"></dl>
<div class="answers">
  <button onclick="tell({ type: 'navigate', url: '${BRAND}/hotels/${SOME_HOTEL.slug}' })">Ask the app for a hotel</button>
</div>
${SHOW_CONTEXT}`;

export function registerAssistantPages(app: FastifyInstance): void {
  app.get("/assistant", (request, reply) =>
    sendPage(reply, "Zelmor's assistant", assistant(addressElsewhere(request))),
  );
  app.get("/assistant/elsewhere", (_request, reply) =>
    sendPage(reply, "Somebody else's site", SOMEBODY_ELSE),
  );
}
