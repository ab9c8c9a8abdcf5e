import { position } from "@/platform/position";
import type { DevicePosition } from "@/platform/position/types";

const LONGEST_WAIT_MS = 5000;
/** Nobody leaves a city in that time. */
const RECENT_MS = 5 * 60_000;

/**
 * The last known position, however old: a guest sees hotels at once rather than a spinner. Without one, a fresh one,
 * waited for 5 s at most. Asks the guest nothing; rejects when no position is found.
 */
export async function findPosition(): Promise<DevicePosition> {
  return (await position.getLastKnown()) ?? withinTime(position.getCurrent());
}

/** For a guest who wants to be found: where they are now, and an older position only when that can't be told. */
export async function findPositionNow(): Promise<DevicePosition> {
  const recent = await position.getLastKnown(RECENT_MS);
  if (recent) return recent;
  // A guest who declines may be found all the same, by satellite.
  await position.switchOn().catch((error: unknown) => console.warn("Location stays switched off", error));
  return orLastKnown(withinTime(position.getCurrent()));
}

/** The same while nobody waits: the guest is asked nothing, and the device may take its time. */
export async function findPositionUnasked(): Promise<DevicePosition> {
  return (await position.getLastKnown(RECENT_MS)) ?? orLastKnown(position.getCurrent());
}

async function orLastKnown(found: Promise<DevicePosition>): Promise<DevicePosition> {
  try {
    return await found;
  } catch (error) {
    const old = await position.getLastKnown();
    if (!old) throw error;
    return old;
  }
}

/** Waits 5 s at most. */
export function withinTime(found: Promise<DevicePosition>): Promise<DevicePosition> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error("LOCATION_TIMEOUT")), LONGEST_WAIT_MS);
    found.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
