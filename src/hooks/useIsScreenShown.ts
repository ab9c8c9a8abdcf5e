import { useIsFocused } from "expo-router";
import { useEffect, useState } from "react";

import { appState } from "@/platform/app-state";

/** Whether the guest looks at the screen: it is the one in front, and so is the app. */
export function useIsScreenShown(): boolean {
  const isFocused = useIsFocused();
  const [isAppActive, setAppActive] = useState(() => appState.current() !== "background");
  useEffect(() => appState.subscribe((state) => setAppActive(state !== "background")), []);
  return isFocused && isAppActive;
}
