import { fastStore } from "@/platform/fast-store";
import { productAnalytics } from "@/platform/product-analytics";

import { AbExposuresPlugin } from "./AbExposuresPlugin";
import {
  expireStaleUserProperties,
  EXPOSURE_WINDOW_MS,
  getActiveExposures,
  readExposures,
  trackExposure,
  writeExposures,
  type ExposureRecord,
} from "./exposures";

jest.mock("@/platform/product-analytics", () => ({
  productAnalytics: { track: jest.fn(), identify: jest.fn(), getDeviceId: jest.fn() },
}));
const { track, identify, getDeviceId } = jest.mocked(productAnalytics);

const NOW = 1_750_000_000_000;
const record = (fields: Partial<ExposureRecord> = {}): ExposureRecord => ({
  variation: "on",
  experimentId: 7,
  device_id: "phone",
  last_exposed_at: NOW - 1000,
  ...fields,
});
const OLD = NOW - EXPOSURE_WINDOW_MS - 1;

beforeEach(() => {
  jest.clearAllMocks();
  localStorage.clear();
});

test.each([
  ["the first one", undefined, {}, "phone", true, true],
  ["the same again", record(), {}, "phone", false, false],
  ["the same exactly 7 days later", record({ last_exposed_at: OLD + 1 }), {}, "phone", false, false],
  ["the same after more than 7 days", record({ last_exposed_at: OLD }), {}, "phone", false, true],
  ["another variation", record({ variation: "off" }), {}, "phone", true, true],
  ["another experiment", record(), { experimentId: 8 }, "phone", true, true],
  ["another device", record(), {}, "tablet", true, true],
  ["a device not known yet", record(), {}, undefined, false, false],
])("tells what is news: %s", (_case, last, seen, deviceId, isEventSent, isPropertySet) => {
  if (last) writeExposures({ flag: last });
  getDeviceId.mockReturnValue(deviceId);
  trackExposure({ key: "flag", variation: "on", experimentId: 7, visitorCode: "v", now: NOW, ...seen });
  expect(track).toHaveBeenCalledTimes(isEventSent ? 1 : 0);
  expect(identify.mock.calls).toEqual(isPropertySet ? [[{ set: { ab_test__flag: "on" } }]] : []);
  expect(readExposures().flag).toEqual({
    ...record(seen),
    device_id: deviceId ?? "phone",
    last_exposed_at: NOW,
  });
});

test("removes old user properties once, until the guest meets the experiment again", () => {
  writeExposures({ a: record({ last_exposed_at: OLD }), b: record({ last_exposed_at: OLD }), c: record() });
  expireStaleUserProperties(NOW);
  expireStaleUserProperties(NOW);
  expect(identify.mock.calls).toEqual([[{ unset: ["ab_test__a", "ab_test__b"] }]]);

  trackExposure({ key: "a", variation: "on", experimentId: 7, visitorCode: "v", now: NOW });
  expect(identify).toHaveBeenLastCalledWith({ set: { ab_test__a: "on" } });
  expect(getActiveExposures(NOW)).toEqual({ a: "on", c: "on" });
});

test.each([
  ["[]", {}],
  ["null", {}],
  ["{broken", {}],
  [JSON.stringify({ a: record(), b: record({ variation: "red" as "on" }), c: 1 }), { a: record() }],
])("reads what is valid of %s", (stored, exposures) => {
  fastStore.setItem("ab_test_exposures", stored);
  expect(readExposures()).toEqual(exposures);
});

test("adds the recent exposures to every event but the service's own", async () => {
  const plugin = new AbExposuresPlugin();
  writeExposures({ a: record({ last_exposed_at: Date.now() }), b: record({ last_exposed_at: 0 }) });
  const event = { event_type: "open", event_properties: { x: 1 } };
  expect(await plugin.execute(event)).toEqual({
    event_type: "open",
    event_properties: { x: 1, ab_test_exposures: { a: "on" } },
  });
  expect(await plugin.execute({ event_type: "$identify" })).toEqual({ event_type: "$identify" });
});
