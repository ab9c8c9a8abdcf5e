import { useFocusEffect } from "expo-router";
import { useCallback, useRef } from "react";

import { useDeeplinkNavigation } from "@/hooks";
import { hasWebPageRule } from "@/services/links/findLinkTarget";

import { resolveZelmorUrl } from "./resolveZelmorUrl";

/**
 * Opens the brand's pages in the app; false for an address that the app has no screen for. Of several links only the
 * first is followed until the guest is back: a tap may reach the app twice, as a message and as a new page.
 */
export function useAssistantLinks(): (address: string) => boolean {
  const openDeeplink = useDeeplinkNavigation();
  const isLeaving = useRef(false);

  // The focus counts, not a redraw.
  useFocusEffect(
    useCallback(() => {
      isLeaving.current = false;
    }, []),
  );

  return (address) => {
    if (isLeaving.current) return true;
    const link = resolveZelmorUrl(address);
    if (!link || !hasWebPageRule(link)) return false;
    isLeaving.current = true;
    openDeeplink(link, { hotelNavigation: "push" });
    return true;
  };
}
