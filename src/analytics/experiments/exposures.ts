/**
 * What each guest has seen of the experiments, for product analytics: kept on the device by feature key, told once as
 * an event, and held as a user property while it is recent.
 */
import { Platform } from "react-native";
import { z } from "zod";

import { fastStore } from "@/platform/fast-store";
import { productAnalytics } from "@/platform/product-analytics";

const STORAGE_KEY = "ab_test_exposures";
export const EXPOSURE_WINDOW_MS = 7 * 24 * 60 * 60 * 1000;
export const USER_PROPERTY_PREFIX = "ab_test__";

const exposureRecord = z.object({
  variation: z.enum(["on", "off"]),
  experimentId: z.number(),
  /** The device as product analytics knew it. */
  device_id: z.string().optional(),
  last_exposed_at: z.number(),
  /** The user property was removed because the exposure grew old. */
  user_property_unset: z.literal(true).optional(),
});
export type ExposureRecord = z.infer<typeof exposureRecord>;
type Exposures = Record<string, ExposureRecord>;

/** Leaves out what isn't a record; the next write drops it. */
export function readExposures(): Exposures {
  const exposures: Exposures = {};
  for (const [key, value] of Object.entries(readStored())) {
    const record = exposureRecord.safeParse(value);
    if (record.success) exposures[key] = record.data;
  }
  return exposures;
}

function readStored(): object {
  try {
    const stored: unknown = JSON.parse(fastStore.getItem(STORAGE_KEY) || "{}");
    return typeof stored === "object" && stored !== null && !Array.isArray(stored) ? stored : {};
  } catch {
    return {};
  }
}

export function writeExposures(exposures: Record<string, object>): void {
  fastStore.setItem(STORAGE_KEY, JSON.stringify(exposures));
}

export const isExposureActive = (record: ExposureRecord, now: number): boolean =>
  now - record.last_exposed_at <= EXPOSURE_WINDOW_MS;

/** The variation by feature key. */
export function getActiveExposures(now = Date.now()): Record<string, string> {
  const active = Object.entries(readExposures()).filter(([, record]) => isExposureActive(record, now));
  return Object.fromEntries(active.map(([key, { variation }]) => [key, variation]));
}

interface Exposure {
  key: string;
  variation: string;
  experimentId: number;
  visitorCode: string;
  /** What the guest saw until now, when it was something else. */
  snapshotValue?: string;
  now?: number;
}

export function trackExposure(exposure: Exposure): void {
  const { key, variation, experimentId, visitorCode, snapshotValue, now = Date.now() } = exposure;
  const exposures = readExposures();
  const last = exposures[key];
  const deviceId = productAnalytics.getDeviceId();

  const isChanged =
    !last ||
    last.variation !== variation ||
    last.experimentId !== experimentId ||
    (last.device_id !== undefined && deviceId !== undefined && last.device_id !== deviceId);
  const isRenewed = !last || !isExposureActive(last, now);

  writeExposures({
    ...exposures,
    [key]: { variation, experimentId, device_id: deviceId ?? last?.device_id, last_exposed_at: now },
  });
  if (isChanged)
    productAnalytics.track("ab_test_exposed", {
      key,
      variation,
      experiment_id: experimentId,
      visitor_code: visitorCode,
      platform: Platform.OS,
      ...(snapshotValue !== undefined && { snapshot_value: snapshotValue }),
    });
  if (isChanged || isRenewed) productAnalytics.identify({ set: { [USER_PROPERTY_PREFIX + key]: variation } });
}

/** Once a launch: a guest who last met an experiment long ago no longer belongs to its charts. */
export function expireStaleUserProperties(now = Date.now()): void {
  const exposures = readExposures();
  const stale = Object.entries(exposures).filter(
    ([, record]) => !isExposureActive(record, now) && !record.user_property_unset,
  );
  if (stale.length === 0) return;
  productAnalytics.identify({ unset: stale.map(([key]) => USER_PROPERTY_PREFIX + key) });
  const marked = stale.map(([key, record]) => [key, { ...record, user_property_unset: true }]);
  writeExposures({ ...exposures, ...Object.fromEntries(marked) });
}
