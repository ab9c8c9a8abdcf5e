/** @jest-environment node */
import { readdirSync } from "node:fs";
import { createServer, type IncomingHttpHeaders, type Server } from "node:http";
import type { AddressInfo } from "node:net";

import { settings } from "@/settings";

import { initBaseClient, initSearchClient } from "./clients";
import { apiToken, operationCases } from "./operationCases";

interface Received {
  method: string;
  url: URL;
  headers: IncomingHttpHeaders;
  body: string;
}

/** By which the records are known that operations insist on. */
const ANSWER = {
  answer: 1,
  id: 1,
  offerAvailabilities: null,
  bookingUuid: "b",
  pagination: {},
  accountId: "a",
  hotels: [],
  cardEntryFormUrl: "https://card.example",
  paymentMethods: [],
  clientKey: "key",
  customer: {},
  email: "a@b.c",
  has_future_bookings: false,
};

/** Those that insist on a list. */
const LISTS = [
  "getAddonList",
  "getHotelAddonsByCategory",
  "listAmenitiesAccessIncludedGroups",
  "listHotelAddonCategories",
  "listHotelsById",
  "listLumivaleOfferFilters",
  "listLumivaleOfferThematics",
];

let server: Server;
let isListWanted = false;
let received: Received[] = [];

beforeAll(async () => {
  server = createServer(async (request, response) => {
    let body = "";
    for await (const chunk of request) body += chunk;
    const url = new URL(request.url!, "http://server");
    received.push({ method: request.method!, url, headers: request.headers, body });
    response
      .setHeader("Content-Type", "application/json")
      .end(JSON.stringify(isListWanted ? [ANSWER] : ANSWER));
  });
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  const headers = { "X-Zelmor-Origin": "app" };
  initBaseClient(`${address}/distribution/website`, { headers });
  initSearchClient(`${address}/search/website`, { headers });
});

afterAll(() => new Promise((resolve) => server.close(resolve)));
beforeEach(() => {
  received = [];
});

/** Method, path and decoded query, the pairs in any order. */
function summary(method: string, pathname: string, query: URLSearchParams) {
  const pairs = [...query].map(([name, value]) => {
    const isNow = name === "timestamp" && Math.abs(Date.now() - Number(value)) < 60_000;
    return `${name}=${isNow ? "<now>" : value}`;
  });
  return { method, pathname, query: pairs.sort() };
}

test.each(operationCases)("$name sends $sends", async (operation) => {
  isListWanted = LISTS.includes(operation.name);
  const result = await operation.call();
  const answer = isListWanted ? (result as unknown[])[0] : result;

  expect(received).toHaveLength(1);
  const { method, url, headers, body } = received[0]!;
  const [expectedMethod, target] = operation.sends.split(" ", 2) as [string, string];
  const [path, query] = target.split("?") as [string, string | undefined];
  const api = operation.search ? "/search/website" : "/distribution/website";
  expect(summary(method, url.pathname, url.searchParams)).toEqual(
    summary(expectedMethod, api + path, new URLSearchParams(query)),
  );
  expect(body ? JSON.parse(body) : undefined).toEqual(operation.body);
  const jsonType = operation.mergePatch ? "application/merge-patch+json" : "application/json";
  expect(headers["content-type"]).toBe(operation.body === undefined ? undefined : jsonType);
  expect(headers).toMatchObject({
    accept: "application/json",
    "x-zelmor-language": operation.language ?? "fr",
    "x-zelmor-currency": operation.currency ?? "EUR",
    "x-zelmor-domain": settings.apiDomain,
    "x-zelmor-origin": "app",
  });
  expect(headers.authorization).toBe(operation.signedIn ? `Basic ${apiToken}` : undefined);
  expect(answer).toMatchObject(operation.name === "updatePciBookingToken" ? { status: 200 } : { answer: 1 });
});

test("every operation has its row", () => {
  const folders = readdirSync(__dirname, { withFileTypes: true }).filter(
    (entry) => entry.isDirectory() && entry.name !== "schemas",
  );
  const notOperations = [
    "phoneNumber",
    "offerChoice",
    "orderedOffer",
    "getSmartFilterRequest",
    "getAroundMe",
  ];
  const modules = folders
    .flatMap(({ name }) => readdirSync(`${__dirname}/${name}`))
    .filter((file) => !file.endsWith(".test.ts"))
    .map((file) => file.replace(".ts", ""));
  expect(modules.filter((name) => !notOperations.includes(name)).sort()).toEqual(
    operationCases.map(({ name }) => name).sort(),
  );
});
