/** @jest-environment node */
import type { FastifyInstance } from "fastify";

import { createBackend } from "../server";

let app: FastifyInstance;
beforeAll(async () => void (app = await createBackend()));
afterAll(() => app.close());

const HERE = "127.0.0.1";
const PHONE = "192.168.1.20";
const API = "/website/loyalty/gift-card/discount";

test.each([
  // The app in this machine's browser, with the bundler's port of its own, and under the machine's other name.
  ["localhost:4810", undefined, HERE, API, 200],
  ["localhost:4810", "http://localhost:4810", HERE, API, 200],
  ["localhost:4810", "http://localhost:8081", HERE, API, 200],
  ["127.0.0.1:4810", "http://localhost:4810", HERE, API, 200],
  ["[::1]:4810", "http://localhost:4810", "::1", API, 200],
  // The app on a phone, and in its browser.
  ["192.168.1.5:4810", undefined, PHONE, API, 200],
  ["192.168.1.5:4810", "http://192.168.1.5:8081", PHONE, API, 200],
  // Other people's pages.
  ["localhost:4810", "https://pages.example", HERE, API, 403],
  ["localhost:4810", "https://localhost.pages.example", HERE, API, 403],
  ["localhost:4810", "https://127.0.0.1.pages.example", HERE, API, 403],
  ["localhost:4810", "http://192.168.1.66", HERE, API, 403],
  ["192.168.1.5:4810", "http://localhost:3000", PHONE, API, 403],
  ["localhost:4810", "null", HERE, API, 403],
  // Their names, made to point here.
  ["pages.example:4810", undefined, HERE, API, 403],
  ["pages.example:4810", "http://pages.example:4810", HERE, API, 403],
  // What only developers may see.
  ["localhost:4810", undefined, HERE, "/_dev/echo", 200],
  ["localhost:4810", undefined, "::ffff:127.0.0.1", "/_dev", 200],
  ["192.168.1.5:4810", undefined, PHONE, "/_dev", 403],
  ["192.168.1.5:4810", undefined, PHONE, "/%5Fdev/echo", 403],
  ["192.168.1.5:4810", undefined, PHONE, "/_dev/flags", 200],
  ["192.168.1.5:4810", undefined, PHONE, "/_dev/remote-config", 200],
])("Host %s, Origin %s, from %s: %s gives %i", async (host, origin, remoteAddress, url, status) => {
  const answer = await app.inject({ url, remoteAddress, headers: { host, ...(origin && { origin }) } });
  expect(answer.statusCode).toBe(status);
  expect(answer.headers["access-control-allow-origin"]).toBe(status === 200 ? origin : undefined);
});

test("another site's page changes nothing, whether or not its browser asks first", async () => {
  await app.inject("/website/seen");
  const headers = { origin: "https://pages.example", "access-control-request-method": "POST" };
  for (const method of ["OPTIONS", "POST"] as const) {
    expect((await app.inject({ method, url: "/_dev/reset", headers })).statusCode).toBe(403);
  }
  expect((await app.inject("/_dev/echo?path=/seen")).json()).toHaveLength(1);
});
