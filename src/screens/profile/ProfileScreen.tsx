import { useRouter } from "expo-router";
import { useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import {
  logProfileConcept,
  logProfileCreateAccount,
  logProfileHelp,
  logProfileLegalNotice,
  logProfileLogin,
  logProfileLogout,
  logProfileSeeMyProfile,
} from "@/analytics/events/catalogue";
import { DSLink } from "@/design-system/display/DSLink";
import { SectionScreenHeader } from "@/design-system/headers/SectionScreenHeader";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useAuth, useRemoteConfig } from "@/hooks";
import { device } from "@/platform/device";
import { locales } from "@/platform/locales";
import { productAnalytics } from "@/platform/product-analytics";
import { useGiftCardDiscount } from "@/queries";
import { settings } from "@/settings";

import { GiftCardBannerProfile } from "./menu/GiftCardBannerProfile";
import { LoginButtons } from "./menu/LoginButtons";
import { Menu, type MenuEntry } from "./menu/Menu";
import { rateApp, shareApp } from "./menu/storeActions";
import { UserMenuItem } from "./menu/UserMenuItem";

export function ProfileScreen() {
  const router = useRouter();
  const page = useRef<ScrollView>(null);
  const { isLoggedIn, userData, logout } = useAuth();
  const { displayGiftCardPurchaseInProfile, legalMentions, dataPrivacy, termsAndConditions } =
    useRemoteConfig();
  const { data: giftCards } = useGiftCardDiscount();
  const country = locales.country();
  const pause = usePause();

  const openDetails = () => {
    logProfileSeeMyProfile();
    router.navigate("/profile/details");
  };
  const openLegalPage = (type: "legal" | "privacy" | "GTU", uri?: string) =>
    router.navigate({ pathname: "/profile/legal", params: { type, uri } });

  const personalInformation: MenuEntry = {
    label: "common.myProfile.personnalInformation",
    icon: "user",
    onPress: openDetails,
  };
  const preferences: MenuEntry = {
    label: "common.myProfile.preferences",
    icon: "setting",
    onPress: () => router.navigate("/profile/preferences"),
  };

  return (
    <ScrollView
      ref={page}
      style={styles.page}
      contentContainerStyle={[styles.content, pause.isOn && styles.untouchable]}
    >
      <SectionScreenHeader icon="user" titleKey="common.myProfile" />
      <View style={styles.blocks}>
        {isLoggedIn && userData ? (
          <UserMenuItem userData={userData} onPress={openDetails} />
        ) : (
          <LoginButtons
            onLogin={() => {
              router.navigate("/profile/login");
              logProfileLogin();
            }}
            onRegister={() => {
              logProfileCreateAccount();
              router.navigate("/profile/register");
            }}
          />
        )}
        <Menu
          title="common.myProfile.settings"
          items={isLoggedIn ? [personalInformation, preferences] : [preferences]}
        />
        <Menu
          title="common.myProfile.title.support"
          items={[
            {
              label: "common.myProfile.helpCenter",
              icon: "circle-alert",
              onPress: () => {
                logProfileHelp();
                router.navigate("/profile/contact");
              },
            },
            {
              label: "common.myProfile.concept",
              icon: "concept_stroke",
              onPress: () => {
                logProfileConcept();
                router.navigate("/profile/howItWorks");
              },
            },
          ]}
        />
        {displayGiftCardPurchaseInProfile && (
          <GiftCardBannerProfile
            promotionRate={country ? giftCards?.discount?.[country]?.promotionRate : undefined}
            onPress={() => {
              productAnalytics.track("gift_card_tunnel_access", { from: "profile" });
              router.navigate("/giftcard");
            }}
          />
        )}
        <Menu
          title="common.myProfile.abouttheapp"
          items={[
            { label: "common.myProfile.shareapp", icon: "share", onPress: shareApp },
            { label: "common.myProfile.reviewapp", icon: "star", onPress: rateApp },
            {
              label: "common.myProfile.legal",
              icon: "circle-info",
              onPress: () => {
                logProfileLegalNotice();
                openLegalPage("legal", legalMentions);
              },
            },
            {
              label: "common.myProfile.privatePolicy",
              icon: "security",
              onPress: () => openLegalPage("privacy", dataPrivacy),
            },
            {
              label: "common.myProfile.GTU",
              icon: "tax",
              onPress: () => openLegalPage("GTU", termsAndConditions),
            },
          ]}
        />
        <View style={styles.foot}>
          {isLoggedIn && (
            <DSLink
              label="common.logOut"
              size="large"
              testID={testIds.profile.logoutLink}
              onPress={() => {
                logProfileLogout();
                pause.begin();
                logout();
                // Shows what has changed: the way to log in.
                page.current?.scrollTo({ y: 0, animated: false });
              }}
            />
          )}
          <DSText typo="captionMedium" color="shadowBlack60">
            {[settings.environmentName, device.appVersion].filter(Boolean).join(" ")}
          </DSText>
        </View>
      </View>
    </ScrollView>
  );
}

const PAUSE_MS = 600;

/** While the page moves under a finger, that finger's second tap must not open what has come there. */
function usePause() {
  const [isOn, setOn] = useState(false);
  useEffect(() => {
    if (!isOn) return undefined;
    const timer = setTimeout(() => setOn(false), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isOn]);
  return { isOn, begin: () => setOn(true) };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.pureCloud },
  content: { paddingBottom: 24 },
  untouchable: { pointerEvents: "none" },
  blocks: { gap: 24, paddingHorizontal: 20, paddingTop: 8 },
  foot: { alignItems: "center", gap: 20 },
});
