import { useRef } from "react";

import { WebPage } from "@/components/pages/WebPage";
import { useCurrency, useDeviceBack, useLanguage } from "@/hooks";
import type { WebViewHandle } from "@/platform/web-view";
import { closeScreen } from "@/services/navigation/closeScreen";
import { useFavoriteStore } from "@/stores/useFavoriteStore";
import { useGeolocationStore } from "@/stores/useGeolocationStore";

import { assistantAddress } from "./assistantAddress";
import { buildAssistantContext } from "./assistantContext";
import { buildContextScript, NAVIGATION_BRIDGE_SCRIPT, readNavigateMessage } from "./pageScripts";
import { useAssistantLinks } from "./useAssistantLinks";
import { useGuestBookings } from "./useGuestBookings";

/** The brand's assistant: a web page that knows the guest's latest bookings and opens hotels in the app. */
export function AIAssistantScreen() {
  const page = useRef<WebViewHandle>(null);
  const { lang } = useLanguage();
  const { currency } = useCurrency();
  const favorites = useFavoriteStore((state) => state.favorites);
  const geolocation = useGeolocationStore((state) => state.geolocation);
  const { bookings, isReady } = useGuestBookings();
  const openLink = useAssistantLinks();
  useDeviceBack(closeScreen);

  const address = assistantAddress({ lang, currency });
  const context = buildAssistantContext({ favorites, geolocation, bookings });

  function follow(message: string) {
    const asked = readNavigateMessage(message);
    if (asked && !openLink(asked)) page.current?.load(asked);
  }

  return (
    <WebPage
      viewRef={page}
      isReady={isReady}
      address={address}
      bridge={{
        // Links lead on to other people's pages, which must not learn where the guest is and sleeps.
        sites: [address],
        scriptBeforeContent: buildContextScript(context),
        scriptAfterLoad: NAVIGATION_BRIDGE_SCRIPT,
        onMessage: follow,
      }}
      shouldLoad={(next) => !openLink(next)}
    />
  );
}
