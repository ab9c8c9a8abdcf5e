/** @jest-environment node */
import type { FastifyInstance } from "fastify";

import { initBaseClient, initSearchClient, isHttpFailure } from "@/api/clients";
import { operationCases } from "@/api/operationCases";

import { listenOnFreePort } from "./listen";
import { createBackend } from "./server";

let backend: FastifyInstance;
let address: string;

beforeAll(async () => {
  backend = await createBackend();
  address = await listenOnFreePort(backend, { port: 4700 });
  initBaseClient(`${address}/website`);
  initSearchClient(`${address}/website`);
});
afterAll(() => backend.close());

/** Refusals are fine (most arguments of the table name nothing that exists); a path without a route isn't. */
test.each(operationCases)("$name has a route that received it as told", async (operation) => {
  const failure = await operation.call().catch((error: unknown) => error);
  if (isHttpFailure(failure))
    expect(JSON.stringify(failure.response?.data)).not.toMatch(/There is no [A-Z]+ \//);

  const [method, target] = operation.sends.split(" ") as [string, string];
  const path = `/website${target.split("?")[0]}`;
  const received = await backend.inject({ url: "/_dev/echo", query: { last: "1" } });
  expect(received.json()).toEqual([expect.objectContaining({ method, path, body: operation.body ?? null })]);
});
