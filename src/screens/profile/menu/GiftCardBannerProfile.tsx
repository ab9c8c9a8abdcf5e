import { StyleSheet, View } from "react-native";

import { GiftCardPicture } from "@/components/GiftCardPicture";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

interface GiftCardBannerProfileProps {
  /** A percentage. */
  promotionRate?: number;
  onPress: () => void;
}

export function GiftCardBannerProfile({ promotionRate, onPress }: GiftCardBannerProfileProps) {
  const { formatMessage } = useIntl();
  return (
    <Touchable
      onPress={onPress}
      style={[styles.card, { minHeight: promotionRate ? 119 : 96 }]}
      pressedStyle={styles.pressed}
    >
      <View style={styles.texts}>
        <DSText typo="title3">{formatMessage({ id: "profile.giftCard.title" })}</DSText>
        {!!promotionRate && (
          <View style={styles.promotion}>
            <DSIcon name="discount" size={16} />
            <DSText typo="body3_focus">
              {formatMessage(
                { id: "giftcard.profile.banner.promotion" },
                { promotionRate: `${promotionRate}%` },
              )}
            </DSText>
          </View>
        )}
      </View>
      <GiftCardPicture />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingLeft: 16,
    paddingRight: 8,
    borderRadius: radius.sm,
    backgroundColor: colors.palePinkGiftCard,
  },
  pressed: { opacity: 0.8 },
  // Long words reach into the margin of the picture.
  texts: { flex: 1, gap: 8, paddingVertical: 8, marginRight: -12 },
  promotion: { flexDirection: "row", alignItems: "center", gap: 6 },
});
