import { act, renderHook } from "@testing-library/react";

import { abClient } from "@/platform/ab-client";
import { journal } from "@/platform/journal";
import { useAuthStore } from "@/stores/useAuthStore";
import { useUserStore } from "@/stores/useUserStore";

import { setKameleoonConsent } from "./consent";
import { FEATURE_KEYS } from "./featureKeys";
import { initKameleoon } from "./initKameleoon";
import { useKameleoonFeatureFlag } from "./useKameleoonFeatureFlag";
import { setKameleoonCurrency, setKameleoonLanguage, setKameleoonUser } from "./userData";
import { useServicesInitStore } from "./useServicesInitStore";
import { useSteadyFeatures } from "./useSteadyFeatures";
import { useVariationsStore } from "./useVariationsStore";

const KEY = FEATURE_KEYS.NEW_HOME_PAGE;

/** The service's flags, as the next start of the client reads them. */
function serve(flags: Record<string, string> | Error) {
  globalThis.fetch = jest.fn(async () => {
    if (flags instanceof Error) throw flags;
    return { ok: true, json: async () => flags } as Response;
  });
}

/** The process as a new launch finds it; what is stored on the device stays. */
function relaunch() {
  useServicesInitStore.setState(useServicesInitStore.getInitialState());
  useVariationsStore.setState(useVariationsStore.getInitialState());
  journal.clear();
}

const sent = (service: string, name: string) =>
  journal
    .entries()
    .filter((entry) => entry.service === service && entry.name === name)
    .map(({ payload }) => payload);

/** Product events are journalled after their plugins ran. */
const productEvents = async (name: string) => {
  await new Promise((resolve) => setTimeout(resolve));
  return sent("product-analytics", name);
};

const showFlag = (enabled?: boolean) => renderHook(() => useKameleoonFeatureFlag(KEY, enabled).value);

beforeEach(() => {
  jest.spyOn(globalThis, "setInterval").mockReturnValue(0 as never);
  jest.spyOn(console, "error").mockImplementation(() => undefined);
  localStorage.clear();
  relaunch();
});
afterEach(() => jest.restoreAllMocks());

describe("a flag", () => {
  test("is off until the client is ready, then on; one exposure is told, and none after a restart", async () => {
    serve({ [KEY]: "on" });
    const screen = await showFlag();
    const hidden = await showFlag(false);
    expect(screen.result.current).toBe("off");

    await act(initKameleoon);
    expect(screen.result.current).toBe("on");
    expect(hidden.result.current).toBe("off");
    const second = await showFlag();
    expect(second.result.current).toBe("on");
    const exposure = { key: KEY, variation: "on", experiment_id: 1, platform: "web" };
    expect(await productEvents("ab_test_exposed")).toEqual([
      { ...exposure, visitor_code: abClient.getVisitorCode() },
    ]);

    for (const { unmount } of [screen, hidden, second]) unmount();
    relaunch();
    await act(initKameleoon);
    expect((await showFlag()).result.current).toBe("on");
    expect(await productEvents("ab_test_exposed")).toEqual([]);
    expect(sent("product-analytics", "identify")).toEqual([]);
  });

  test.each([
    ["the client answers something new", () => undefined, "on", "off"],
    [
      "forced on",
      () => useVariationsStore.getState().applyForcedVariations({ [KEY]: true }, true),
      "on",
      null,
    ],
    ["all forced off", () => useVariationsStore.getState().applyForcedVariations({}, true), "off", null],
    [
      "switched by a developer",
      () => useVariationsStore.getState().updateVariationByKey(KEY, "on"),
      "on",
      null,
    ],
  ])("%s", async (_case, prepare, value, snapshotValue) => {
    serve({ [KEY]: "on" });
    await initKameleoon();
    useVariationsStore.getState().setVariations([]);
    journal.clear();
    prepare();
    expect((await showFlag()).result.current).toBe(value);
    const snapshots = (await productEvents("ab_test_exposed")).map(
      (event) => (event as { snapshot_value: string }).snapshot_value,
    );
    expect(snapshots).toEqual(snapshotValue === null ? [] : [snapshotValue]);
  });

  test("keeps its value when the client fails or the variation belongs to no experiment", async () => {
    serve({ [KEY]: "on" });
    await initKameleoon();
    const getVariation = jest.spyOn(abClient, "getVariation");
    getVariation.mockImplementationOnce(() => {
      throw new Error("down");
    });
    expect((await showFlag()).result.current).toBe("on");
    getVariation.mockReturnValueOnce({ variationKey: "off", experimentId: null });
    expect((await showFlag()).result.current).toBe("on");
    expect(await productEvents("ab_test_exposed")).toEqual([]);
  });

  test("keeps the value that a guest is using, who isn't exposed to a later one", async () => {
    serve({ [KEY]: "on" });
    const screen = await showFlag();
    await act(() => useVariationsStore.getState().keepVariation(KEY));
    await act(initKameleoon);
    expect(screen.result.current).toBe("off");
    expect(await productEvents("ab_test_exposed")).toEqual([]);
  });

  test("stays as it is until the last screen that needs it so is closed, which then tells the exposure", async () => {
    serve({ [KEY]: "on" });
    const screen = await showFlag();
    const [page, checkout] = [await renderHook(useSteadyFeatures), await renderHook(useSteadyFeatures)];
    await act(initKameleoon);
    page.unmount();
    expect(screen.result.current).toBe("off");
    expect(await productEvents("ab_test_exposed")).toEqual([]);

    checkout.unmount();
    expect(screen.result.current).toBe("on");
    expect(await productEvents("ab_test_exposed")).toHaveLength(1);
  });

  test.each([
    ["turns while its screen is open", { variationKey: "on", experimentId: 1 }],
    ["becomes part of an experiment that leaves it off", { variationKey: "off", experimentId: 2 }],
  ])("that %s is told as another exposure", async (_case, variation) => {
    jest.spyOn(abClient, "onConfigurationUpdate");
    serve({ [KEY]: "off" });
    await initKameleoon();
    const screen = await showFlag();
    jest.spyOn(abClient, "getVariation").mockReturnValue(variation);
    jest.spyOn(abClient, "getVariations").mockReturnValue(new Map([[KEY, variation]]));
    const tellUpdate = () => jest.mocked(abClient.onConfigurationUpdate).mock.lastCall?.[0]();
    await act(tellUpdate);
    await act(tellUpdate);
    expect(screen.result.current).toBe(variation.variationKey);
    expect(abClient.getVariation).toHaveBeenCalledTimes(1);
    expect(await productEvents("ab_test_exposed")).toMatchObject([
      { variation: "off", experiment_id: 1 },
      { variation: variation.variationKey, experiment_id: variation.experimentId },
    ]);
  });

  test("that a guest first meets while it can't change counts", async () => {
    serve({ [KEY]: "on" });
    await initKameleoon();
    await renderHook(useSteadyFeatures);
    expect((await showFlag()).result.current).toBe("on");
    expect(await productEvents("ab_test_exposed")).toHaveLength(1);
  });
});

test.each([
  ["the client has others", () => jest.mocked(abClient.onConfigurationUpdate).mock.lastCall?.[0]()],
  ["the guest answers about consent", () => setKameleoonConsent(false)],
])("the flags are read anew when %s", async (_case, answer) => {
  jest.spyOn(abClient, "onConfigurationUpdate");
  serve({ [KEY]: "off" });
  await initKameleoon();
  const variation = { variationKey: "on", experimentId: 1 };
  jest.spyOn(abClient, "getVariations").mockReturnValue(new Map([[KEY, variation]]));
  answer();
  expect(useVariationsStore.getState().getVariationValue(KEY)).toBe("on");
});

describe("the start of the client", () => {
  test.each([
    [
      "rejects",
      () => serve(new TypeError("no network")),
      [{ name: "Kameleoon", reason: "TypeError: no network" }],
    ],
    ["answers that it is off", () => jest.spyOn(abClient, "initialize").mockResolvedValue(false), []],
  ])("%s: every flag stays off", async (_case, prepare, errors) => {
    prepare();
    await initKameleoon();
    expect((await showFlag()).result.current).toBe("off");
    expect(await productEvents("error")).toEqual(errors);
    expect(sent("ab-client", "data")).toEqual([]);
  });

  test("tells who the stored guest is before the flags turn on", async () => {
    serve({});
    useAuthStore.getState().setIsLoggedIn(true);
    useUserStore.setState({ forcedLanguage: "fr", currency: "USD" });
    const start = initKameleoon();
    useServicesInitStore.subscribe(() => journal.write({ service: "test", name: "ready" }));
    await start;
    const told = journal.entries().map(({ payload }) => payload as { index: number; value: string });
    expect(told.slice(0, 6).map(({ value }) => value)).toEqual(["fr", "USD", "fr-US", "US", "true", "false"]);
    expect(journal.entries().map(({ name }) => name)).toEqual([...Array(10).fill("data"), "ready"]);
    expect(told[9]).toMatchObject({ appVersion: expect.any(String) });
  });
});

test("tells the service what changed, also before the stores know it", async () => {
  serve({});
  await initKameleoon();
  journal.clear();
  const told = () => {
    const data = sent("ab-client", "data") as { index: number; value: string }[];
    journal.clear();
    return data.map(({ index, value }) => [index, value]);
  };
  useUserStore.setState({ forcedLanguage: "en", currency: "GBP" });
  setKameleoonLanguage();
  expect(told()).toEqual([
    [0, "en"],
    [2, "en-US"],
  ]);
  setKameleoonCurrency();
  expect(told()).toEqual([[1, "GBP"]]);
  useAuthStore.getState().setIsLoggedIn(false);
  setKameleoonUser(true);
  expect(told()[4]).toEqual([4, "true"]);
});
