import { useFocusEffect, useRouter, type Href } from "expo-router";
import { useCallback, useState } from "react";

import { logLocationCta } from "@/analytics/events/catalogue";
import type { PositionPermission } from "@/platform/position/types";
import { productAnalytics } from "@/platform/product-analytics";
import { rememberOnboarding } from "@/services/onboarding/firstLaunch";
import { fetchLocation } from "@/services/position/fetchLocation";

interface LocationRequest {
  /** The tabs, with what they are to do first. */
  next: Href;
  /** Runs before anything else, once the guest has answered and the device has looked for its position. */
  onFinish?: () => void;
}

/** The last tap of the onboarding: it asks where the guest is and, whatever the answer, leads on to the tabs. */
export function useLocationRequest({ next, onFinish }: LocationRequest) {
  const router = useRouter();
  const [state, setState] = useState<"untouched" | "running" | "over">("untouched");

  // A link may have opened another screen above meanwhile: the tabs then wait until the guest comes back.
  useFocusEffect(
    useCallback(() => {
      if (state !== "over") return;
      // A browser that has just gone back must note that first, or it goes back once more.
      const timer = setTimeout(() => router.replace(next));
      return () => clearTimeout(timer);
    }, [state, router, next]),
  );

  function requestLocation() {
    setState("running");
    logLocationCta();
    let permission: PositionPermission | undefined;
    const finish = () => {
      onFinish?.();
      productAnalytics.track("on_boarding__location", { permissionLocation: permission === "granted" });
      productAnalytics.track("on_boarding__completed");
      void rememberOnboarding();
      setState("over");
    };
    void fetchLocation({ onFinish: finish }, (answer) => (permission = answer));
  }

  return { isRequested: state !== "untouched", requestLocation };
}
