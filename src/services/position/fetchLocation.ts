/** Asks for the permission where needed, finds the device's position and stores it for the whole app. */
import { position } from "@/platform/position";
import type { DevicePosition, PositionPermission } from "@/platform/position/types";

import { renewPosition, type PositionFailure } from "./renewPosition";

export type GeolocationError = PositionFailure | "PERMISSION_CHECK_ERROR" | "UNKNOWN_ERROR";

export interface GeolocationCallbacks {
  onSuccess?: (position: DevicePosition) => void;
  onError?: (error: GeolocationError) => void;
  /** Runs last, whether a position was found or not. */
  onFinish?: () => void;
}

interface LocationRequest extends GeolocationCallbacks {
  /** `findPositionNow` for a guest who asks to be found; otherwise an old position will do. */
  find?: () => Promise<DevicePosition>;
}

/** Resolves once the guest has answered; the position follows through the callbacks. */
export async function fetchLocation(
  request: LocationRequest = {},
  onPermission: (permission: PositionPermission) => void = () => {},
): Promise<void> {
  const { onError, onFinish } = request;
  try {
    if (await requestPermission(onPermission, onError)) {
      void findAndReport(request);
      return;
    }
    onError?.("PERMISSION_DENIED");
    onFinish?.();
  } catch (error) {
    console.warn("Error fetching location flow", error);
    onError?.("UNKNOWN_ERROR");
    onFinish?.();
  }
}

async function requestPermission(
  onPermission: (permission: PositionPermission) => void,
  onError: GeolocationCallbacks["onError"],
): Promise<boolean> {
  let permission: PositionPermission;
  try {
    permission = await position.requestPermission();
  } catch (error) {
    console.warn("Error checking location permission", error);
    onError?.("PERMISSION_CHECK_ERROR");
    return false;
  }
  onPermission(permission);
  return permission === "granted";
}

async function findAndReport({ find, onSuccess, onError, onFinish }: LocationRequest): Promise<void> {
  const found = await renewPosition(find);
  if (typeof found === "string") onError?.(found);
  else onSuccess?.(found);
  onFinish?.();
}
