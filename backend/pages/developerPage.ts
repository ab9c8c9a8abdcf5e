/** The developers' page "/_dev": switches, the last requests, and the way back to the seed. */
import type { FastifyInstance } from "fastify";

import { hotelsWithCases } from "../hotels/seed/hotels";
import { REFUSAL_CODES } from "../orders/refusalCodes";
import { EFFECTS } from "../switches";
import { escapeHtml, sendPage } from "./html";

const hotelRows = () =>
  hotelsWithCases()
    .map(
      ({ shows, hotel }) =>
        `<tr><td>${escapeHtml(shows)}<td><a href="/hotel/${hotel.slug}">${escapeHtml(hotel.name)}</a>`,
    )
    .join("\n");

const content = () => `
<h1>Local back end</h1>
<p>Everything here lives in memory. What shows which case: <code>docs/local-back-end.md</code>.</p>
<h2>Answers on demand</h2>
<form id="add">
  <p><input name="path" size="34" placeholder="/search/hotels*" required aria-label="Path">
  <select name="effect" aria-label="Effect">${EFFECTS.map((effect) => `<option>${effect}</option>`).join("")}</select>
  <input name="delay" size="9" placeholder="delay ms" inputmode="numeric" aria-label="Delay in milliseconds">
  <input name="status" size="6" placeholder="status" inputmode="numeric" aria-label="Status">
  <input name="code" size="9" placeholder="code" list="codes" aria-label="Business code">
  <input name="doneAfter" size="13" placeholder="done after ms" inputmode="numeric" aria-label="Done all the same after so many milliseconds">
  <input name="times" size="6" placeholder="times" inputmode="numeric" aria-label="How many times"></p>
  <datalist id="codes">${REFUSAL_CODES.map((code) => `<option>${code}</option>`).join("")}</datalist>
  <button>Switch on</button>
</form>
<p id="problem" role="alert"></p>
<table id="switches"></table>
<h2>Bookings that wait for the hotel's answer</h2>
<table id="requests"></table>
<h2>Money taken online</h2>
<table id="charges"></table>
<h2>E-mails and text messages that were not sent</h2>
<table id="outbox"></table>
<h2>Last requests</h2>
<table id="echo"></table>
<h2>Hotels that show a case</h2>
<table>${hotelRows()}</table>
<p><button id="sessions">End every session</button> <button id="reset">Start again from the seed</button></p>
<script>
const byId = (id) => document.getElementById(id);
const row = (cells) => {
  const line = document.createElement("tr");
  for (const cell of cells) {
    const box = line.insertCell();
    box.append(cell);
  }
  return line;
};
const withLink = (text) => {
  const address = /https?:\\S+/.exec(text)?.[0];
  if (!address) return text;
  const link = document.createElement("a");
  link.href = address;
  link.textContent = text;
  return link;
};
const button = (text, onclick) => Object.assign(document.createElement("button"), { textContent: text, onclick });
const list = async (name) => (await fetch("/_dev/" + name)).json();
const answer = (reference, isAccepted) => async () => {
  await fetch("/_dev/requests/" + reference, {
    method: "POST", headers: { "content-type": "application/json" }, body: JSON.stringify({ isAccepted }),
  });
  draw();
};
async function draw() {
  const switches = await list("switches");
  byId("switches").replaceChildren(...switches.map(({ path, method, effect, ...rest }) => {
    const off = button("off", async () => {
      await fetch("/_dev/switches?" + new URLSearchParams({ path, method: method ?? "" }), { method: "DELETE" });
      draw();
    });
    return row([method ?? "any", path, effect, JSON.stringify(rest), off]);
  }));
  byId("requests").replaceChildren(...(await list("requests")).map(({ reference, checkinDate, guest }) =>
    row([reference, checkinDate, guest,
      button("yes", answer(reference, true)), button("no", answer(reference, false))])));
  byId("charges").replaceChildren(...(await list("charges")).reverse().map(({ chargedAt, reference, price, method }) =>
    row([chargedAt.slice(11, 19), reference, price.amount / price.subunitDivisor + " " + price.currency, method])));
  const outbox = await list("outbox");
  byId("outbox").replaceChildren(...outbox.reverse().slice(0, 10).map(({ sentAt, to, text }) =>
    row([sentAt.slice(11, 19), to, withLink(text)])));
  const echo = await list("echo?last=30");
  byId("echo").replaceChildren(...echo.reverse().map(({ receivedAt, method, path }) =>
    row([receivedAt.slice(11, 19), method, path])));
}
byId("add").onsubmit = async (event) => {
  event.preventDefault();
  const given = Object.fromEntries([...new FormData(event.target)].filter(([, value]) => value !== ""));
  for (const name of ["delay", "status", "doneAfter", "times"]) if (given[name]) given[name] = Number(given[name]);
  const answer = await fetch("/_dev/switches", {
    method: "POST", headers: { "content-type": "application/json" }, body: JSON.stringify(given),
  });
  byId("problem").textContent = answer.ok ? "" : (await answer.json()).detail;
  draw();
};
byId("sessions").onclick = async () => { await fetch("/_dev/end-sessions", { method: "POST" }); draw(); };
byId("reset").onclick = async () => { await fetch("/_dev/reset", { method: "POST" }); draw(); };
draw();
</script>`;

export function registerDeveloperPage(app: FastifyInstance): void {
  app.get("/_dev", (_request, reply) => sendPage(reply, "Local back end", content()));
}
