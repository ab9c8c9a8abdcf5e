import { AppState as SystemAppState } from "react-native";

import type { AppState } from "./types";

/** React Native's own service works on every target, in the browser from the page's visibility. */
export const appState: AppState = {
  current: () => SystemAppState.currentState ?? "unknown",
  subscribe(listener) {
    const subscription = SystemAppState.addEventListener("change", listener);
    return () => subscription?.remove();
  },
  onReturn: (listener) => appState.subscribe((state) => state === "active" && listener()),
};
