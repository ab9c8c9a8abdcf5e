/** @jest-environment node */
import { createServer, type Server } from "node:http";
import type { AddressInfo } from "node:net";

import type * as Clients from "./clients";
import type * as Operation from "./operation";

let server: Server;
let address: string;
let seen: { url?: string; language?: unknown }[] = [];

beforeAll(async () => {
  server = createServer((request, response) => {
    seen.push({ url: request.url, language: request.headers["x-zelmor-language"] });
    response.setHeader("Content-Type", "application/json");
    response.statusCode = request.url!.includes("refused") ? 409 : 200;
    if (!request.url!.includes("slow")) response.end('{"detail":"no"}');
  });
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}/website`;
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

let clients: typeof Clients;
let operation: typeof Operation;
beforeEach(() => {
  seen = [];
  jest.resetModules();
  clients = require("./clients");
  operation = require("./operation");
});

test("a client that start-up hasn't created yet makes an operation fail", async () => {
  expect(() => clients.getBaseClient()).toThrow("baseClient is not initialize");
  expect(() => clients.getSearchClient()).toThrow("searchClient is not initialize");
  await expect(operation.send({ method: "get", url: "/x" })).rejects.toThrow("baseClient is not initialize");
});

test("a changed language goes with every later request of both clients", async () => {
  clients.initBaseClient(address, { headers: { "X-Zelmor-Language": "it" } });
  clients.initSearchClient(address);
  await operation.send({ method: "get", url: "/x" });
  clients.setDefaultHeader("X-Zelmor-Language", "de");
  await operation.send({ method: "get", url: "/x" });
  await operation.send({ method: "get", url: "/x" }, clients.getSearchClient);
  expect(seen.map(({ language }) => language)).toEqual(["it", "de", "de"]);
});

test("a failure holds the relative address as sent, and the answer when there was one", async () => {
  clients.initBaseClient(address);
  const refused = await operation.send({ method: "get", url: "/refused?a=1" }).catch((error) => error);
  expect(clients.isHttpFailure(refused)).toBe(true);
  expect(refused).toMatchObject({
    config: { method: "get", url: "/refused?a=1" },
    response: { status: 409, data: { detail: "no" } },
  });

  const controller = new AbortController();
  setTimeout(() => controller.abort(), 20);
  const cancelled = await operation
    .send({ method: "get", url: "/slow", signal: controller.signal })
    .catch((error) => error);
  expect(clients.isHttpFailure(cancelled)).toBe(true);
  expect(cancelled).not.toHaveProperty("response");

  clients.initBaseClient("http://127.0.0.1:1/website");
  const unreachable = await operation.send({ method: "get", url: "/x" }).catch((error) => error);
  expect(clients.isHttpFailure(unreachable)).toBe(true);
  expect(unreachable).not.toHaveProperty("response");
});

test("an argument stays within its segment and on its host", async () => {
  const { path, slugSegments, send } = operation;
  clients.initBaseClient(address);
  const cases: [string, string][] = [
    [path`/order/${"../users/7"}/can-cancel`, "/website/order/..%2Fusers%2F7/can-cancel"],
    [path`/order/${".."}/can-cancel`, "/website/order/%252E%252E/can-cancel"],
    [path`/order/${"A B?x=1#y"}/can-cancel`, "/website/order/A%20B%3Fx%3D1%23y/can-cancel"],
    [path`/hotels/${slugSegments("paris/é/../x")}`, "/website/hotels/paris/%C3%A9/%252E%252E/x"],
    [path`/${slugSegments("/evil.example/x")}`, "/website/evil.example/x"],
  ];
  for (const [url] of cases) await send({ method: "get", url });
  expect(seen.map(({ url }) => url)).toEqual(cases.map(([, expected]) => expected));
});
