import { router, useNavigationContainerRef } from "expo-router";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";

import { MaintenanceIllustration } from "@/components/pages/MaintenanceIllustration";
import { MessagePage } from "@/components/pages/MessagePage";
import { useHasSettled } from "@/design-system/modals/useHasSettled";
import { useIntl } from "@/i18n/intl";
import { isToAppItself } from "@/services/links/isToAppItself";
import { findScreenBeneath } from "@/services/links/shownScreen";
import { openDeeplink, wasJustOpened } from "@/services/links/useDeeplinkNavigation";
import { useDeeplinkStore } from "@/stores/useDeeplinkStore";

const GIVE_UP_AFTER_MS = 3000;

/**
 * Stands for every address that is no route, which is what links look like: waits, unseen, for the service that knows
 * where the link leads.
 */
export function NotFoundScreen() {
  const { deeplink, resetDeeplink } = useDeeplinkStore();
  const navigation = useNavigationContainerRef();
  const hasGivenUp = useHasSettled(!deeplink, GIVE_UP_AFTER_MS);

  useEffect(() => {
    if (!deeplink || deeplink.needsRootNavigation) return;
    // Delivered twice, by the system and by a service: its screen lies beneath.
    const isBeneath = wasJustOpened(deeplink) || isToAppItself(deeplink);
    if (isBeneath && router.canGoBack()) router.back();
    else openDeeplink(deeplink, { beneath: findScreenBeneath(navigation.getRootState()) });
    resetDeeplink();
  }, [deeplink, navigation, resetDeeplink]);

  return hasGivenUp ? <LostLink /> : <View style={styles.waiting} />;
}

function LostLink() {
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
