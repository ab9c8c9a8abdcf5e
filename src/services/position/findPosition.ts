import { position } from "@/platform/position";
import type { DevicePosition } from "@/platform/position/types";

const LONGEST_WAIT_MS = 5000;

/**
 * The last known position, however old: a guest sees hotels at once rather than a spinner. Without one, a fresh one,
 * waited for 5 s at most. Doesn't ask for the permission; rejects when no position is found.
 */
export async function findPosition(): Promise<DevicePosition> {
  return (await position.getLastKnown()) ?? withinTime(position.getCurrent());
}

function withinTime(found: Promise<DevicePosition>): Promise<DevicePosition> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error("LOCATION_TIMEOUT")), LONGEST_WAIT_MS);
    found.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
