import { router, useLocalSearchParams } from "expo-router";
import { useEffect, useState } from "react";

import { WebPage } from "@/components/pages/WebPage";
import { subscribeToBack } from "@/design-system/modals/backPresses";
import { useRemoteConfig } from "@/hooks";
import { settings, webAddress } from "@/settings";

const PATH = "/gift-card/tunnel?layout=off";

/** The purchase of a gift card on the market's web site, payment included. */
export function GiftCardScreen() {
  const { domain } = useRemoteConfig();
  const { from } = useLocalSearchParams<{ from?: string }>();
  const [isFromLink] = useState(from === "deeplink");

  useEffect(
    () =>
      subscribeToBack(() => {
        if (isFromLink) router.replace("/(tabs)");
        else router.back();
        return true;
      }),
    [isFromLink],
  );

  return <WebPage address={domain ? webAddress(domain, PATH) : `${settings.webHost}${PATH}`} />;
}
