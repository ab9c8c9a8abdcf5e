import { position } from "@/platform/position";
import type { DevicePosition } from "@/platform/position/types";
import { useGeolocationStore } from "@/stores/useGeolocationStore";

import { findPosition } from "./findPosition";

export type PositionFailure = "PERMISSION_DENIED" | "LOCATION_ERROR";

/**
 * Finds a guest who shares their position already, and stores it for the whole app; otherwise the stored one stays. Asks
 * for no permission, never rejects.
 * @param find by default the quickest way, which takes 5 s at most
 */
export async function renewPosition(find = findPosition): Promise<DevicePosition | PositionFailure> {
  try {
    // Guests can take the permission back in the system's settings at any time.
    if ((await position.getPermission()) !== "granted") return "PERMISSION_DENIED";
    const { latitude, longitude } = await find();
    const found = { latitude, longitude };
    useGeolocationStore.getState().setGeolocation(found);
    return found;
  } catch (error) {
    console.warn("Error getting location", error);
    return "LOCATION_ERROR";
  }
}
