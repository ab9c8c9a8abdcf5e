import { position } from "@/platform/position";
import type { DevicePosition } from "@/platform/position/types";

import { findPosition } from "./findPosition";

/**
 * The device's position where the guest already shares it; never asks, never fails.
 * @param find by default the quickest way, which takes 5 s at most
 */
export async function getSharedPosition(find = findPosition): Promise<DevicePosition | undefined> {
  try {
    if ((await position.getPermission()) !== "granted") return undefined;
    const { latitude, longitude } = await find();
    return { latitude, longitude };
  } catch (error) {
    console.warn("Error getting shared location", error);
    return undefined;
  }
}
