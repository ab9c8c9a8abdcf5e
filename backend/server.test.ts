/** @jest-environment node */
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import path from "node:path";

import type { FastifyInstance } from "fastify";

import { hotelsWithCases } from "./hotels/seed/hotels";
import { listenOnFreePort } from "./listen";
import { createBackend } from "./server";

let app: FastifyInstance;
let folder: string;
const lines: string[] = [];

beforeAll(async () => {
  folder = mkdtempSync(path.join(tmpdir(), "browser-app-"));
  mkdirSync(path.join(folder, "_expo/static/js"), { recursive: true });
  writeFileSync(path.join(folder, "index.html"), "<p>the app</p>");
  writeFileSync(path.join(folder, "_expo/static/js/entry-1a2b.js"), "let a;\n".repeat(4000));
  app = await createBackend({ appFolder: folder, log: (line) => lines.push(line) });
});
beforeEach(() => app.inject({ method: "POST", url: "/_dev/reset" }));
afterAll(async () => {
  await app.close();
  rmSync(folder, { recursive: true });
});

const page = { accept: "text/html,application/xhtml+xml" };

test.each([
  ["/", page, 200, "the app"],
  ["/hotel/st.regis-paris?checkinDate=2026-01-02", page, 200, "the app"],
  ["/favorites", { accept: "*/*" }, 200, "the app"],
  ["/_expo/static/js/entry-1a2b.js", {}, 200, "let a;"],
  ["/_expo/static/js/entry-gone.js", {}, 404, "detail"],
  ["/assets/logo.png", page, 404, "detail"],
  ["/..%2f..%2fetc%2fpasswd", page, 403, "detail"],
  ["/website/no-such-path", page, 404, "detail"],
])("%s with %j gives %i", async (url, headers, status, text) => {
  const answer = await app.inject({ url, headers });
  expect(answer.statusCode).toBe(status);
  expect(answer.body).toContain(text);
});

test("scripts travel compressed and are kept, the page itself is asked for again", async () => {
  const script = await app.inject({
    url: "/_expo/static/js/entry-1a2b.js",
    headers: { "accept-encoding": "gzip" },
  });
  expect(script.headers).toMatchObject({
    "content-encoding": "gzip",
    "cache-control": expect.stringContaining("immutable"),
  });
  expect(script.rawPayload.length).toBeLessThan(500);
  expect((await app.inject({ url: "/", headers: page })).headers["cache-control"]).toBe("no-cache");
});

test("echoes what it received, headers and merge patches included", async () => {
  await app.inject({
    method: "PATCH",
    url: "/website/anything?hotelIds[]=1&hotelIds[]=2",
    headers: { authorization: "Basic abc", "content-type": "application/merge-patch+json" },
    payload: '{"toBeAnonymized":true}',
  });
  await app.inject("/website/other");
  const echo = (await app.inject("/_dev/echo?path=/any*&method=patch")).json();
  expect(echo).toEqual([
    expect.objectContaining({
      method: "PATCH",
      path: "/website/anything",
      query: { "hotelIds[]": ["1", "2"] },
      headers: expect.objectContaining({ authorization: "Basic abc" }),
      body: { toBeAnonymized: true },
    }),
  ]);
});

const switchOn = (payload: object) => app.inject({ method: "POST", url: "/_dev/switches", payload });

test("switches fail, refuse and slow down the paths that they name, as often as they say", async () => {
  await switchOn([
    { path: "/search/*", effect: "fail", status: 503, times: 1 },
    { path: "/login", method: "POST", effect: "refuse", code: "17002" },
    { path: "/loyalty/*", effect: "slow", delay: 60 },
  ]);
  const status = async (url: string) => (await app.inject(url)).statusCode;
  expect(await status("/website/search/anything")).toBe(503);
  expect(await status("/website/search/anything")).toBe(404);

  const refused = await app.inject({ method: "POST", url: "/website/login", payload: {} });
  expect(refused.statusCode).toBe(400);
  expect(refused.json().errors[0].code).toBe("17002");

  const start = performance.now();
  expect(await status("/website/loyalty/gift-card/discount")).toBe(200);
  expect(performance.now() - start).toBeGreaterThan(50);

  expect((await switchOn({ path: "/x", effect: "explode" })).statusCode).toBe(400);
});

test("an unreachable path drops the connection; a taken port gives way to the next one", async () => {
  const address = await listenOnFreePort(app, { port: 4890 });
  const other = await createBackend();
  expect(await listenOnFreePort(other, { port: Number(new URL(address).port) })).not.toBe(address);
  await other.close();

  await switchOn({ path: "/loyalty/*", effect: "unreachable" });
  await expect(fetch(`${address}/website/loyalty/gift-card/discount`)).rejects.toThrow("fetch failed");
  const withBody = { method: "POST", headers: { "content-type": "application/json" }, body: "{}" };
  await expect(fetch(`${address}/website/loyalty/gift-card`, withBody)).rejects.toThrow("fetch failed");
  await app.inject({ method: "DELETE", url: "/_dev/switches" });
  expect((await fetch(`${address}/website/loyalty/gift-card/discount`)).status).toBe(200);
});

test("work is done though its answer gets lost, or after a refusal; a browser has no reason to repeat it", async () => {
  const other = await createBackend();
  const address = await listenOnFreePort(other, { port: 4950 });
  const post = (url: string, body: object) =>
    fetch(address + url, {
      method: "POST",
      headers: { "content-type": "application/json" },
      body: JSON.stringify(body),
    });
  const messages = async () => (await (await fetch(`${address}/_dev/outbox`)).json()).length;
  const path = "/website/users/password-reset";
  const ask = () => post(path, { emailAddress: "noor@zelmor.example" });

  await post("/_dev/switches", { path, effect: "lost", times: 1 });
  const lost = await ask();
  await expect(lost.text()).rejects.toThrow("terminated");
  expect(await messages()).toBe(1);

  await post("/_dev/switches", { path, effect: "fail", doneAfter: 500, times: 1 });
  expect((await ask()).status).toBe(500);
  expect(await messages()).toBe(1);
  while ((await messages()) < 2) await new Promise((resolve) => setTimeout(resolve, 10));
  expect(await (await fetch(`${address}/_dev/echo?path=${path}`)).json()).toHaveLength(2);
  await other.close();
});

test("the log holds no password, token, address or reset key", async () => {
  lines.length = 0;
  const secrets = { username: "someone@mail.example", password: "Hidden123" };
  await app.inject({
    method: "POST",
    url: "/website/login",
    payload: secrets,
    headers: { authorization: "Basic secret" },
  });
  await app.inject({
    method: "POST",
    url: "/website/users/reset-password/a1b2c3?x=secret",
    payload: { password: "Hidden123" },
  });
  expect(lines).toHaveLength(2);
  expect(lines.join("\n")).not.toMatch(/Hidden123|secret|someone|a1b2c3/);
});

test("the guide names the hotels that show each case", () => {
  const guide = readFileSync(path.join(__dirname, "../docs/local-back-end.md"), "utf8");
  const missing = hotelsWithCases()
    .map(({ shows, hotel }) => `| ${shows} | ${hotel.name} |`)
    .filter((row) => !guide.includes(row));
  expect(missing).toEqual([]);
});

test("each market's host has its own legal texts", async () => {
  const read = async (host: string) =>
    (await app.inject(`/website/articles/terms-privacy/hosts/${host}/categories/zelmor`)).json();
  expect(await read("fr-be.zelmor.example")).toMatchObject({
    title: "Conditions générales",
    text: expect.stringContaining("fr-be.zelmor.example"),
  });
  expect((await read("www.zelmor.example")).title).toBe("Terms of use");
});

test("configuration and flags follow their file while the back end runs", async () => {
  const configFile = path.join(folder, "config.json");
  const write = (config: object) => writeFileSync(configFile, JSON.stringify(config));
  write({
    flags: { new_home_page: "off" },
    remoteConfig: { en_GB: { currency: "GBP" }, minimumMandatoryVersion: "8.6.1" },
  });
  const configured = await createBackend({ configFile });
  const read = async (name: string) => (await configured.inject(`/_dev/${name}`)).json();
  expect(await read("remote-config")).toEqual({
    en_GB: '{"currency":"GBP"}',
    minimumMandatoryVersion: "8.6.1",
  });

  write({ flags: { new_home_page: "on" }, remoteConfig: {} });
  expect(await read("flags")).toEqual({ new_home_page: "on" });
  write({ flags: { new_home_page: "maybe" }, remoteConfig: {} });
  expect((await read("flags")).detail).toContain("new_home_page");
  await configured.close();
});
