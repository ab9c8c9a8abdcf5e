import { usePathname } from "expo-router";
import { useEffect } from "react";

import { appAnalytics } from "@/platform/app-analytics";

/** Tells app analytics about every new path. */
export function useScreenViews(): void {
  const pathname = usePathname();
  useEffect(() => {
    if (pathname) void appAnalytics.logScreenView({ screenName: pathname, screenClass: pathname });
  }, [pathname]);
}
