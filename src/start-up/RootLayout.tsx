import "./appBootstrap";
import "./developerHandle";
import "./linkKeys";
import "./links/browserAddress";

import { Stack } from "expo-router";
import { StatusBar } from "expo-status-bar";
import { Platform, StyleSheet, View } from "react-native";

import { AppWindowContainer } from "@/design-system/window/AppWindow";
import { crashReporter } from "@/platform/crash-reporter";
import { groupInStack, ScreenBoundary } from "@/screens/ScreenBoundary";
import { useAppsflyer } from "@/services/attribution/useAppsflyer";
import { useBrazeService } from "@/services/engagement/useBrazeService";

import { AppProviders } from "./AppProviders";
import { ConsentNotice } from "./consent/ConsentNotice";
import { useDidomiConsent } from "./consent/useDidomiConsent";
import { usePendingLink } from "./links/usePendingLink";
import { NetworkInfo } from "./NetworkInfo";
import { useAbandonedCartPurge } from "./useAbandonedCartPurge";
import { useAppInitialization } from "./useAppInitialization";
import { useFirstRoute } from "./useFirstRoute";
import { useGuestPosition } from "./useGuestPosition";
import { useMissedPurchases } from "./useMissedPurchases";
import { useScreenViews } from "./useScreenViews";
import { useSessionExpiry } from "./useSessionExpiry";
import { useTimeZone } from "./useTimeZone";
import { VersionModal } from "./VersionModal";

function App() {
  return (
    <AppWindowContainer>
      <ScreenBoundary>
        <AppProviders>
          <RootLayoutContent />
        </AppProviders>
      </ScreenBoundary>
    </AppWindowContainer>
  );
}

export const RootLayout = crashReporter.wrapRoot(App);

function RootLayoutContent() {
  const { isReady, isFirstLaunch, showMandatoryVersionModal, showRecommendedVersionModal, ...app } =
    useAppInitialization();
  useDidomiConsent();
  useGuestPosition();
  useAbandonedCartPurge();
  useMissedPurchases(isReady);
  useScreenViews();
  useTimeZone();
  useAppsflyer();
  useBrazeService(isReady);
  const firstRoute = useFirstRoute({ isReady, isFirstLaunch, isBlocked: showMandatoryVersionModal });
  usePendingLink(firstRoute.isChosen);
  useSessionExpiry(firstRoute.isChosen);

  return (
    <View style={styles.page}>
      {/* An iPhone's screens say it themselves. */}
      {Platform.OS === "android" && <StatusBar style="dark" />}
      {isReady && !showMandatoryVersionModal && <RootStack isShown={firstRoute.isShown} />}
      <NetworkInfo />
      <ConsentNotice />
      <VersionModal isMandatory isVisible={showMandatoryVersionModal} />
      <VersionModal
        isMandatory={false}
        isVisible={showRecommendedVersionModal}
        onClose={() => app.setShowRecommendedVersionModal(false)}
      />
    </View>
  );
}

interface RootStackProps {
  /** Off while the router stands on a route that the first one is about to replace. */
  isShown: boolean;
}

function RootStack({ isShown }: RootStackProps) {
  return (
    <Stack
      screenOptions={{ headerShown: false, contentStyle: styles.page }}
      screenLayout={(screen) => (isShown ? groupInStack(screen) : <View style={styles.page} />)}
    >
      <Stack.Screen name="(tabs)" options={{ animation: "fade" }} />
      <Stack.Screen name="(onboarding)" options={{ animation: "fade" }} />
      <Stack.Screen name="(tunnel)" options={{ animation: "slide_from_right" }} />
      <Stack.Screen name="profile" options={{ animation: "slide_from_right" }} />
      <Stack.Screen name="hotel" options={{ animation: "slide_from_right" }} />
      <Stack.Screen name="reservation" options={{ animation: "slide_from_right" }} />
      <Stack.Screen name="search" options={{ animation: "slide_from_right" }} />
      <Stack.Screen name="giftcard" options={{ animation: "slide_from_right" }} />
      <Stack.Screen name="ai-assistant" options={{ animation: "slide_from_right" }} />
      <Stack.Screen name="live-activity-cart" options={{ animation: "none" }} />
      <Stack.Screen name="debug" options={{ presentation: "modal" }} />
      <Stack.Screen name="+not-found" options={NOT_FOUND} />
    </Stack>
  );
}

/** The screen before it shows through while a link finds its way. */
const NOT_FOUND = {
  presentation: "transparentModal",
  animation: "none",
  contentStyle: { backgroundColor: "transparent" },
} as const;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: "white", overflow: "hidden" } });
