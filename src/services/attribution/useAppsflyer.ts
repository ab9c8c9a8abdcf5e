import { useEffect } from "react";

import { attribution } from "@/platform/attribution";
import type { AttributionLink } from "@/platform/attribution/types";
import { onceASecond } from "@/services/links/onceASecond";
import { useDeeplinkStore } from "@/stores/useDeeplinkStore";

import { toLinkRecord } from "./toLinkRecord";

/** Starts the attribution service and keeps the links that it delivers for the router. Mounted once, at the root. */
export function useAppsflyer(): void {
  useEffect(() => {
    const keep = onceASecond(useDeeplinkStore.getState().updateDeeplink);
    const take = async (link: AttributionLink) => {
      const record = await toLinkRecord(link);
      if (record) keep(record);
    };
    // Before the start: the link that installed the app comes with it.
    const stop = attribution.onLink((link) => void take(link));
    attribution.start().then(
      () => console.warn("[appsflyer] Init Success"),
      (error: unknown) =>
        console.error("[appsflyer] Init Error", error instanceof Error ? error.message : error),
    );
    return stop;
  }, []);
}
