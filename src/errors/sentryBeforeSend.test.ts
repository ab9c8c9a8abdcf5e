import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from "axios";

import { crashReporter } from "@/platform/crash-reporter";
import { journal } from "@/platform/journal";

import { captureSentryError } from "./captureSentryError";
import { normalizePath } from "./normalizePath";
import { sentryBeforeBreadcrumb } from "./sentryBeforeBreadcrumb";
import { sentryBeforeSend } from "./sentryBeforeSend";

const BOOKING = "3f2504e0-4f89-11d3-9a0c-0305e82c3301";
const TOKEN = "bWFyaWVAZXhhbXBsZS5jb206c2VjcmV0";

function httpFailure(status: number | undefined, data?: unknown, url = "/hotel/12/offers", method = "get") {
  const config = {
    method,
    url,
    headers: { Authorization: `Basic ${TOKEN}` },
    params: { email: "marie@example.com" },
    data: JSON.stringify({ password: "hunter22" }),
  } as unknown as InternalAxiosRequestConfig;
  const response = status === undefined ? undefined : ({ status, data, config } as AxiosResponse);
  return new AxiosError(`Request failed with status code ${status}`, "ERR", config, undefined, response);
}

const written = (name: string) =>
  journal
    .entries()
    .filter((entry) => entry.service === "crash-reporter" && entry.name === name)
    .map((entry) => entry.payload as Record<string, any>);

beforeEach(() => {
  journal.clear();
  crashReporter.start({
    environment: "test",
    ignoreErrors: [],
    beforeSend: sentryBeforeSend,
    beforeBreadcrumb: sentryBeforeBreadcrumb,
  });
});

describe("what happens to a report", () => {
  const emailTaken = { detail: "api.user_account.email_address.already_exists" };
  test.each([
    ["no answer", "dropped", httpFailure(undefined)],
    ["401 with an empty body", "dropped", httpFailure(401, "")],
    ["address already used", "dropped", httpFailure(400, emailTaken)],
    ["500 about the phone number", "dropped", httpFailure(500, { detail: "Invalid phoneNumber" })],
    ["refused form", "dropped", httpFailure(422, { violations: [{}] })],
    ["422 without violations", "sent", httpFailure(422, { violations: [] })],
    ["known code as number", "http.expected", httpFailure(409, { errors: [{ code: 13008 }] })],
    ["known code on a 500", "sent", httpFailure(500, { errors: [{ code: "13008" }] })],
    ["unknown code", "sent", httpFailure(409, { errors: [{ code: 14004 }] })],
    [
      "no such rate plan",
      "http.expected",
      httpFailure(404, { detail: "12 was not found" }, "/hotel/12/rate-plans"),
    ],
    ["no such offer", "sent", httpFailure(404, { detail: "12 was not found" })],
    [
      "empty search",
      "http.expected",
      httpFailure(404, { detail: "No results found" }, "/search/hotels/markers?a=b"),
    ],
    ["page of the network's edge", "http.blocked", httpFailure(403, "<html>")],
    ["403 of the API", "sent", httpFailure(403, { detail: "no" })],
    ["odd error body", "sent", httpFailure(400, { errors: [null], detail: 4, violations: "x" })],
    ["any other error", "sent", new Error("boom")],
    ["no error at all", "sent", undefined],
  ])("%s: %s", (_case, expected, error) => {
    captureSentryError(error);
    const fate = written("event").length > 0 ? "sent" : (written("breadcrumb")[0]?.category ?? "dropped");
    expect(fate).toBe(expected);
  });
});

test("a sent failure carries its request and the error members of its answer, and nothing else", () => {
  const body = { detail: "Broken for marie@example.com", errors: [], customer: { firstName: "Marie" } };
  captureSentryError(httpFailure(500, body, "/hotel/12/offers?x=1", "put"), "Error while saving");
  expect(written("event")).toEqual([
    {
      message: "AxiosError: Request failed with status code 500",
      level: "error",
      tags: {
        context: "Error while saving",
        "http.status": "500",
        "http.method": "PUT",
        endpoint: "/hotel/{id}/offers",
      },
      request: { url: "/hotel/12/offers?x=1", method: "PUT" },
      contexts: {
        "Backend response": { status_code: 500, body: { detail: "Broken for {email}", errors: [] } },
      },
      fingerprint: ["http", "PUT", "/hotel/{id}/offers", "500"],
    },
  ]);
});

test("nothing secret gets through, whatever brings it", () => {
  const secrets = [
    "k3y-of-the-link",
    "marie@example.com",
    "marie%40example.com",
    "+33 6 12 34 56 78",
    "06 12 34 56 78",
    TOKEN,
    "hunter22",
    BOOKING,
  ];
  const everything = `/users/reset-password/k3y-of-the-link account/password/new?key=k3y-of-the-link Basic ${TOKEN} /order/${BOOKING} ${secrets.slice(1, 5).join(" ")}`;
  const failure = httpFailure(500, { message: everything }, "/users/reset-password/k3y-of-the-link", "post");
  captureSentryError(failure);
  captureSentryError(new Error(everything), "Unhandled error");
  captureSentryError(
    httpFailure(
      409,
      { errors: [{ code: 13008 }], detail: everything },
      "/users/reset-password/k3y-of-the-link",
    ),
  );
  crashReporter.addBreadcrumb({
    category: "xhr",
    data: {
      url: "https://api.example/users/reset-password/k3y-of-the-link?email=marie%40example.com",
      method: "GET",
    },
  });
  crashReporter.addBreadcrumb({
    category: "console",
    message: everything,
    data: { logger: "console", arguments: [failure] },
  });
  crashReporter.addBreadcrumb({
    category: "customEvent",
    message: `params: ${JSON.stringify({ password: "hunter22", values: { phone: "612345678" } })}`,
  });
  const sent = sentryBeforeSend(
    {
      exception: { values: [{ type: "Error", value: everything }] },
      extra: { failure },
      breadcrumbs: [
        {
          category: "http",
          data: { url: "https://api.example/hotels?a=1", "http.query": "email=marie%40example.com" },
        },
      ],
    },
    {},
  );
  const trail = JSON.stringify([journal.entries(), sent]);
  expect(written("event")).toHaveLength(2);
  expect(written("breadcrumb")).toHaveLength(4);
  for (const secret of [...secrets, "612345678"]) expect(trail).not.toContain(secret);
  expect(trail).toContain("https://api.example/users/reset-password/{token}");
});

test.each([
  ["https://api.example/website/hotel/123/rate-plans?x=1#y", "/website/hotel/{id}/rate-plans"],
  ["order/3f2504e0-4f89-11D3-9a0c-0305e82c3301/can-cancel", "order/{uuid}/can-cancel"],
  ["/a/0123456789abcdef0123456789ABCDEF/12ab", "/a/{token}/12ab"],
  [`/a/${"1".repeat(32)}/${"a".repeat(31)}`, `/a/{id}/${"a".repeat(31)}`],
  ["/users/reset-password/12", "/users/reset-password/{token}"],
  ["", undefined],
  [undefined, undefined],
])("normalizePath(%s)", (address, expected) => {
  expect(normalizePath(address)).toBe(expected);
});
