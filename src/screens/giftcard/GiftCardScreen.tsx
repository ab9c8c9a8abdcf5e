import { router, useLocalSearchParams } from "expo-router";
import { useState } from "react";

import { WebPage } from "@/components/pages/WebPage";
import { useDeviceBack, useRemoteConfig } from "@/hooks";
import { closeScreen } from "@/services/navigation/closeScreen";
import { settings, webAddress } from "@/settings";

const PATH = "/gift-card/tunnel?layout=off";

/** The purchase of a gift card on the market's web site, payment included. */
export function GiftCardScreen() {
  const { domain } = useRemoteConfig();
  const { from } = useLocalSearchParams<{ from?: string }>();
  const [isFromLink] = useState(from === "deeplink");

  useDeviceBack(() => (isFromLink ? router.dismissTo("/(tabs)") : closeScreen()));

  return <WebPage address={domain ? webAddress(domain, PATH) : `${settings.webHost}${PATH}`} />;
}
