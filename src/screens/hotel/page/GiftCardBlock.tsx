import { useRouter } from "expo-router";
import { StyleSheet, View } from "react-native";

import { useRemoteConfig } from "@/hooks";
import { locales } from "@/platform/locales";
import { productAnalytics } from "@/platform/product-analytics";
import { useGiftCardDiscount } from "@/queries";

import { GiftCardBanner } from "./GiftCardBanner";

/** Between the offers and the hotel's facts: the banner where market and hotel take gift cards. */
export function GiftCardBlock({ isGiftCardEnabled }: { isGiftCardEnabled: boolean }) {
  const router = useRouter();
  const { displayGiftCardPurchaseInProfile: isSoldHere } = useRemoteConfig();
  const isShown = !!isSoldHere && !!isGiftCardEnabled;
  const { data } = useGiftCardDiscount({ enabled: isShown });
  const country = locales.country();

  if (!isShown) return <View style={styles.gap} />;
  return (
    <GiftCardBanner
      promotionRate={country ? data?.discount?.[country]?.promotionRate : undefined}
      onPress={() => {
        productAnalytics.track("gift_card_tunnel_access", { from: "hotel" });
        router.navigate("/giftcard");
      }}
      style={styles.banner}
    />
  );
}

const styles = StyleSheet.create({ gap: { height: 32 }, banner: { marginTop: 32, marginBottom: 36 } });
