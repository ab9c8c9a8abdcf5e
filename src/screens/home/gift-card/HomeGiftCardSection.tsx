import { useRouter } from "expo-router";
import { StyleSheet, View } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { Gradient } from "@/design-system/display/Gradient";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { useReloadOnReturn, useRemoteConfig } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { locales } from "@/platform/locales";
import { productAnalytics } from "@/platform/product-analytics";
import { useGiftCardDiscount } from "@/queries";

import { HOME_CARDS_HORIZONTAL_PADDING, HOME_ROOMY_WIDTH } from "../homeCards";
import { HomeSection } from "../HomeSection";

/** The way to the gift-card shop, in markets that have one. */
export function HomeGiftCardSection() {
  const router = useRouter();
  const { formatMessage } = useIntl();
  const { displayGiftCardPurchaseInProfile: isSoldHere = false } = useRemoteConfig();
  const isRoomy = useAppWindowWidth() >= HOME_ROOMY_WIDTH;
  const discount = useGiftCardDiscount({ enabled: isSoldHere });
  useReloadOnReturn(discount);
  const country = locales.country();
  const promotionRate = country ? discount.data?.discount?.[country]?.promotionRate : undefined;

  function openShop() {
    productAnalytics.track("gift_card_tunnel_access", { from: "home" });
    router.navigate("/giftcard");
  }

  return (
    <HomeSection title={formatMessage({ id: "home-app.giftcard.title" })}>
      {isSoldHere && (
        <Touchable style={styles.card} pressedStyle={styles.pressed} onPress={openShop}>
          <Gradient variant="primary" style={styles.content}>
            <DSIcon name="gift-card" size={isRoomy ? 64 : 48} color="pureCloud" />
            <View style={styles.texts}>
              <DSText typo={isRoomy ? "title2" : "title3"} color="pureCloud">
                {formatMessage({ id: "home-app.giftcard.cta" })}
              </DSText>
              {!!promotionRate && (
                <View style={styles.promotion}>
                  <DSText typo={isRoomy ? "body4_bold" : "body5_bold"} color="coralPink">
                    {formatMessage(
                      { id: "giftcard.hotel.banner.promotion" },
                      { promotionRate: `-${promotionRate}%` },
                    )}
                  </DSText>
                </View>
              )}
            </View>
            <DSIcon name="chevron-right" size={24} color="pureCloud" />
          </Gradient>
        </Touchable>
      )}
    </HomeSection>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: HOME_CARDS_HORIZONTAL_PADDING, borderRadius: 16, overflow: "hidden" },
  pressed: { opacity: 0.9 },
  // With room for the discount, which arrives later.
  content: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 120, padding: 16 },
  texts: { flex: 1, alignItems: "flex-start", gap: 8 },
  promotion: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: colors.pureCloud,
  },
});
