import { StyleSheet, View } from "react-native";

import type { HotelAddonCategoryDTO } from "@/api/schemas/addons";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { Picture } from "@/design-system/media/Picture";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, shadows } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";
import { formatAddonCategory } from "@/i18n/serverTexts";

interface HotelAddonProps extends Pick<HotelAddonCategoryDTO, "image" | "name" | "minPrice"> {
  onPress: () => void;
}

/** A category of extras. */
export function HotelAddon({ image, name, minPrice, onPress }: HotelAddonProps) {
  const intl = useIntl();
  const price = getPrice(minPrice, true);
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <View style={styles.picture}>
        {!!image && <Picture path={image} width={640} style={styles.picture} />}
      </View>
      <View style={styles.texts}>
        <DSText typo="title6" numberOfLines={2}>
          {formatAddonCategory(intl, name)}
        </DSText>
        {!!price && (
          <View style={styles.price}>
            <DSText typo="body4_focus" color="purpleDawn" numberOfLines={1}>
              {intl.formatMessage({ id: "hotel.add.ons.from.price" }, { price }).trim()}
            </DSText>
            <DSIcon name="chevron-right" size={12} color="purpleDawn" />
          </View>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: "48%",
    height: 200,
    borderRadius: radius.sm,
    backgroundColor: colors.pureCloud,
    ...shadows[100],
  },
  picture: { height: 106, borderTopLeftRadius: radius.sm, borderTopRightRadius: radius.sm },
  texts: { flex: 1, justifyContent: "space-between", padding: 12 },
  price: { flexDirection: "row", alignItems: "center", gap: 4 },
});
