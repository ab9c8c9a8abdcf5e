import { KameleoonClient } from "@kameleoon/javascript-sdk";

import { fastStore } from "../fast-store";
import { KitStorage, KitVisitorCodes } from "./kitStorage";
import type { AbClient } from "./types";

jest.mock("@/settings", () => ({ settings: { kameleoonSiteCode: "abcdefghij" } }));
jest.mock("react-native-sse", () => class {});

/** The kit itself runs here: it is plain script, and what it expects of its surroundings is what matters. */
const answer = jest.fn();
let abClient: AbClient;
beforeAll(() => {
  globalThis.fetch = answer;
  jest.useFakeTimers();
  abClient = jest.requireActual<typeof import("./index.native")>("./index.native").abClient;
}, 30_000);

test("rejects without a network, but knows the visitor", async () => {
  answer.mockRejectedValue(new Error("no network"));
  jest.spyOn(console, "error").mockImplementation(() => undefined);
  const start = expect(abClient.initialize()).rejects.toThrow();
  await jest.advanceTimersByTimeAsync(60_000);
  await start;

  const visitorCode = abClient.getVisitorCode();
  expect(visitorCode).not.toBe("");
  expect(abClient.getVisitorCode()).toBe(visitorCode);
});

/** A new launch of the app: what the device has stored is still there. */
function relaunch(): AbClient {
  let client = abClient;
  jest.isolateModules(() => {
    client = jest.requireActual<typeof import("./index.native")>("./index.native").abClient;
  });
  return client;
}

test("keeps one visitor in a project that waits for consent", async () => {
  const configuration = {
    realTimeUpdate: false,
    consentType: "REQUIRED",
    consentOptOutBehavior: "FULLY_BLOCK",
  };
  const data = { configuration, featureFlags: [], customData: [] };
  answer.mockResolvedValue({ ok: true, status: 200, headers: new Headers(), json: async () => data });
  fastStore.removeItem("kameleoonVisitorCode");
  const client = relaunch();
  await client.initialize();

  const visitorCode = client.getVisitorCode();
  expect(client.getVisitorCode()).toBe(visitorCode);
  expect(fastStore.getItem("kameleoonVisitorCode")).toBeNull();
});

test("starts with the flags of an earlier day, whatever the line does, and tells when newer ones are there", async () => {
  const configuration = {
    realTimeUpdate: false,
    consentType: "NOT_REQUIRED",
    consentOptOutBehavior: "PARTIALLY_BLOCK",
    dataApiDomain: "data.example",
  };
  const serve = (defaultVariationKey: string) => {
    const flag = { featureKey: "new_home_page", environmentEnabled: true, defaultVariationKey, rules: [] };
    const variations = ["on", "off"].map((key) => ({ key, variables: [] }));
    const data = { configuration, featureFlags: [{ ...flag, variations }], customData: [] };
    return { ok: true, status: 200, headers: new Headers(), json: async () => data };
  };
  answer.mockResolvedValue(serve("on"));
  await relaunch().initialize();
  await jest.advanceTimersByTimeAsync(1);

  jest.setSystemTime(Date.now() + 24 * 60 * 60_000);
  let respond: (response: object) => void = () => {};
  answer.mockReset().mockReturnValue(new Promise((resolve) => (respond = resolve)));
  const client = relaunch();
  await expect(client.initialize()).resolves.toBe(true);
  const read = () =>
    client.getVariations({ visitorCode: "v", onlyActive: false, track: false }).get("new_home_page")
      ?.variationKey;
  const told: (string | undefined)[] = [];
  client.onConfigurationUpdate(() => told.push(read()));
  await jest.advanceTimersByTimeAsync(1);
  expect([read(), ...told]).toEqual(["on"]);

  respond(serve("off"));
  await jest.advanceTimersByTimeAsync(1);
  expect(told).toContain("off");
});

test("translates variations, data and conversions", () => {
  const kit = KameleoonClient.prototype;
  const on = { key: "on", id: 1, experimentId: 7, name: "", variables: new Map() };
  const getVariation = jest.spyOn(kit, "getVariation").mockReturnValue(on);
  jest.spyOn(kit, "getVariations").mockReturnValue(new Map([["new_home_page", on]]));
  const addData = jest.spyOn(kit, "addData").mockImplementation(() => undefined);

  const request = { visitorCode: "v", featureKey: "new_home_page", track: true };
  expect(abClient.getVariation(request)).toEqual({ variationKey: "on", experimentId: 7 });
  expect(getVariation).toHaveBeenCalledWith(request);
  expect(abClient.getVariations({ visitorCode: "v", onlyActive: false, track: false })).toEqual(
    new Map([["new_home_page", { variationKey: "on", experimentId: 7 }]]),
  );

  abClient.addData("v", { index: 1, value: "EUR" });
  abClient.addData("v", { appVersion: "8.7.0" });
  expect(addData.mock.calls.map(([, item]) => (item as { data: unknown }).data)).toEqual([
    expect.objectContaining({ index: 1, value: ["EUR"] }),
    expect.objectContaining({ version: "8.7.0" }),
  ]);
});

test("keeps the kit's data as JSON and the visitor code as it is", () => {
  const storage = new KitStorage();
  const visitor = new KitVisitorCodes();
  expect([storage.read("new"), visitor.getData("new")]).toEqual([null, null]);
  storage.write("data", { a: 1 });
  visitor.setData({ key: "code", visitorCode: "abc" });
  expect(storage.read("data")).toEqual({ a: 1 });
  expect(fastStore.getItem("code")).toBe("abc");
});
