import { useRouter } from "expo-router";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { useDeeplinkNavigation } from "@/services/links/useDeeplinkNavigation";
import { useDeeplinkStore } from "@/stores/useDeeplinkStore";

const GIVE_UP_AFTER_MS = 3000;

/**
 * Stands for every address that is no route, which is what links look like: waits, unseen, for the service that knows
 * where the link leads.
 */
export function NotFoundScreen() {
  const openDeeplink = useDeeplinkNavigation();
  const { deeplink, resetDeeplink } = useDeeplinkStore();
  const [hasGivenUp, setHasGivenUp] = useState(false);

  useEffect(() => {
    if (!deeplink) {
      const timer = setTimeout(() => setHasGivenUp(true), GIVE_UP_AFTER_MS);
      return () => clearTimeout(timer);
    }
    if (deeplink.needsRootNavigation) return;
    openDeeplink(deeplink);
    resetDeeplink();
  }, [deeplink, openDeeplink, resetDeeplink]);

  return hasGivenUp ? <LostLink /> : <View style={styles.waiting} />;
}

function LostLink() {
  const router = useRouter();
  const { formatMessage } = useIntl();

  return (
    <View style={styles.lost}>
      <DSText typo="title2" color="shadowBlack80" style={styles.text}>
        {formatMessage({ id: "common.message.error.occurred" })}
      </DSText>
      <DSButton
        label={formatMessage({ id: "common.return" })}
        onPress={() => router.dismissTo("/(tabs)")}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1 },
  lost: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 40,
    padding: 20,
    backgroundColor: "white",
  },
  text: { textAlign: "center" },
  button: { width: 200 },
});
