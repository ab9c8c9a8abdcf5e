import { useRouter } from "expo-router";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { MaintenanceIllustration } from "@/components/pages/MaintenanceIllustration";
import { MessagePage } from "@/components/pages/MessagePage";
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
    <MessagePage
      picture={<MaintenanceIllustration />}
      title={formatMessage({ id: "common.message.error.occurred" })}
      buttons={[
        { label: formatMessage({ id: "common.return" }), onPress: () => router.dismissTo("/(tabs)") },
      ]}
    />
  );
}

const styles = StyleSheet.create({ waiting: { flex: 1 } });
