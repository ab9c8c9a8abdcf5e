import { useEffect, useState } from "react";

import type { DevicePosition } from "@/platform/position/types";
import { getSharedPosition } from "@/services/position/getSharedPosition";

/** Looked for once in a run of the app. */
let search: Promise<DevicePosition | undefined> | undefined;

/** Where the guest is, if the app may know without asking: undefined until that is clear, null where it may not. */
export function useSharedPosition(): DevicePosition | null | undefined {
  const [position, setPosition] = useState<DevicePosition | null>();
  useEffect(() => {
    search ??= getSharedPosition();
    void search.then((found) => setPosition(found ?? null));
  }, []);
  return position;
}
