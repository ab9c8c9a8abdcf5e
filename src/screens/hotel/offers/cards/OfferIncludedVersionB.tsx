import { StyleSheet, View } from "react-native";

import type { AmenitiesAccessIncludedDTO } from "@/api/schemas/addons";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

import { isPoolIncluded } from "./OfferIncluded";

interface OfferIncludedVersionBProps {
  amenitiesAccessIncluded: AmenitiesAccessIncludedDTO[] | undefined;
}

/** The pool in a tinted box of its own, if it is included. */
export function OfferIncludedVersionB({ amenitiesAccessIncluded }: OfferIncludedVersionBProps) {
  const { formatMessage } = useIntl();
  if (!isPoolIncluded(amenitiesAccessIncluded)) return null;
  return (
    <View style={styles.box}>
      <DSText typo="captionMedium_focus">{formatMessage({ id: "common.included.in.offer" })}</DSText>
      <View style={styles.item}>
        <DSIcon name="outdoor-pool" size={20} color="purpleDawn" />
        <DSText typo="body4_neutral">{formatMessage({ id: "common.filter.poolIncluded" })}</DSText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, padding: 12, borderRadius: radius.sm, backgroundColor: colors.purpleWhiteLight },
  item: { flexDirection: "row", alignItems: "center", gap: 6 },
});
