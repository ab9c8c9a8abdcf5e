import { useEffect, useEffectEvent } from "react";

import { screenshots } from "@/platform/screenshots";

/** Runs for each screenshot that the guest takes while the screen exists. */
export function useScreenshotAware(callback: () => void): void {
  const onScreenshot = useEffectEvent(callback);
  useEffect(() => screenshots.subscribe(() => onScreenshot()), []);
}
