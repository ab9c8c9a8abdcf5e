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
  <input name="times" size="6" placeholder="times" inputmode="numeric" aria-label="How many times"></p>
  <datalist id="codes">${REFUSAL_CODES.map((code) => `<option>${code}</option>`).join("")}</datalist>
  <button>Switch on</button>
</form>
<p id="problem" role="alert"></p>
<table id="switches"></table>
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
async function draw() {
  const switches = await (await fetch("/_dev/switches")).json();
  byId("switches").replaceChildren(...switches.map(({ path, method, effect, ...rest }) => {
    const off = document.createElement("button");
    off.textContent = "off";
    off.onclick = async () => {
      await fetch("/_dev/switches?" + new URLSearchParams({ path, method: method ?? "" }), { method: "DELETE" });
      draw();
    };
    return row([method ?? "any", path, effect, JSON.stringify(rest), off]);
  }));
  const outbox = await (await fetch("/_dev/outbox")).json();
  byId("outbox").replaceChildren(...outbox.reverse().slice(0, 10).map(({ sentAt, to, text }) =>
    row([sentAt.slice(11, 19), to, withLink(text)])));
  const echo = await (await fetch("/_dev/echo?last=30")).json();
  byId("echo").replaceChildren(...echo.reverse().map(({ receivedAt, method, path }) =>
    row([receivedAt.slice(11, 19), method, path])));
}
byId("add").onsubmit = async (event) => {
  event.preventDefault();
  const given = Object.fromEntries([...new FormData(event.target)].filter(([, value]) => value !== ""));
  for (const name of ["delay", "status", "times"]) if (given[name]) given[name] = Number(given[name]);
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
