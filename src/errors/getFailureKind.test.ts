import { getFailureKind, isSureRefusal } from "./getFailureKind";

const failure = (response?: { status: number; data?: unknown }, method?: string) =>
  Object.assign(new Error("failed"), { isAxiosError: true, response, config: { method } });
const coded = (code: string) => ({ status: 503, data: { errors: [{ code }] } });
const envelope = { detail: "Access denied" };

test.each([
  ["no answer", failure(), "offline"],
  ["nothing found", failure({ status: 404 }), "refused"],
  ["a refusal by the API", failure({ status: 403, data: envelope }), "refused"],
  ["a refusal by the network before it", failure({ status: 403, data: "<html>" }), "server"],
  ["too many requests", failure({ status: 429, data: envelope }), "server"],
  ["a fault of the server", failure({ status: 503 }), "server"],
  ["one that gives its reason", failure(coded("12005"), "get"), "refused"],
  ["one without a reason, where something was sent", failure(coded("13001"), "post"), "refused"],
  ["the same, where something was read", failure(coded("13001"), "get"), "server"],
  ["an answer that can't be read", new Error("Invalid record"), "server"],
])("%s", (_name, error, kind) => expect(getFailureKind(error)).toBe(kind));

test.each([
  ["a refusal", failure({ status: 409, data: envelope }), true],
  ["a refusal without a word", failure({ status: 410, data: "" }), true],
  ["a gateway's page", failure({ status: 404, data: "<html>" }), false],
  ["a server in trouble, whatever its code", failure(coded("15001"), "post"), false],
  ["a lost answer", failure(), false],
])("nothing was done for sure after %s: %s", (_name, error, isSure) =>
  expect(isSureRefusal(error)).toBe(isSure),
);
