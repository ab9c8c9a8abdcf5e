import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { GiftCardPicture } from "@/components/GiftCardPicture";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, shadows } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

interface GiftCardBannerProps {
  /** A percentage. */
  promotionRate?: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function GiftCardBanner({ promotionRate, onPress, style }: GiftCardBannerProps) {
  const { formatMessage, formatRich } = useIntl();
  return (
    <Touchable onPress={onPress} style={[styles.card, style]}>
      <View style={styles.row}>
        <GiftCardPicture width={PICTURE_WIDTH} />
        <View style={styles.texts}>
          <DSText typo="title6">{formatMessage({ id: "toaster.gift-card-title" })}</DSText>
          <DSText typo="body4_neutral">
            {formatRich(
              { id: "toaster.gift-card-subtitle" },
              {
                link: (text) => (
                  <DSText typo="body4_neutral" color="purpleDawn" style={styles.link}>
                    {text}
                  </DSText>
                ),
              },
            )}
          </DSText>
        </View>
      </View>
      {!!promotionRate && (
        <View style={styles.promotion}>
          <DSIcon name="discount" color="pureCloud" />
          <DSText typo="body4_focus" color="pureCloud">
            {formatMessage({ id: "giftcard.hotel.banner.promotion" }, { promotionRate: `${promotionRate}%` })}
          </DSText>
        </View>
      )}
    </Touchable>
  );
}

const PICTURE_WIDTH = 50;
const GAP = 20;

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 20,
    padding: 20,
    borderRadius: radius.sm,
    backgroundColor: colors.pureCloud,
    ...shadows[50],
  },
  row: { flexDirection: "row", alignItems: "center", gap: GAP },
  texts: { flex: 1, gap: 4 },
  link: { textDecorationLine: "underline" },
  promotion: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    gap: 6,
    marginTop: 16,
    marginLeft: PICTURE_WIDTH + GAP,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: radius.full,
    backgroundColor: colors.orangeJuice,
  },
});
