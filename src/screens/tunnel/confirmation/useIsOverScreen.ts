import { useLocalSearchParams } from "expo-router";

/** The confirmation was opened from an alert: what lies beneath it goes on, a checkout for one. */
export const useIsOverScreen = (): boolean =>
  useLocalSearchParams<{ isOverScreen?: string }>().isOverScreen === "true";
