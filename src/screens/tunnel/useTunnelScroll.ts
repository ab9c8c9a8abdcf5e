import { useCallback } from "react";
import type { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { usePageScroll } from "@/components/pages/ScrollPage";

/** Brings a part of the checkout's page to its top. */
export function useTunnelScroll(): (view: View | null) => void {
  const { top } = useSafeAreaInsets();
  const { toTop } = usePageScroll();
  return useCallback((view) => toTop(view, top + 16), [toTop, top]);
}
