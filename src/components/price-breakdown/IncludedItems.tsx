import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";
import { formatAddonCategory } from "@/i18n/serverTexts";

import { BreakdownLine } from "./BreakdownLine";

interface IncludedItemsProps {
  booking: TunnelBookingDTO;
  /** The room of an experience: the first of what it holds. */
  assetName?: string;
}

/** What the price holds, and the extras that were added to it. */
export function IncludedItems({ booking, assetName }: IncludedItemsProps) {
  const intl = useIntl();
  const { formatMessage } = intl;
  const packaged = booking.offer?.packagedAddons ?? [];
  const included = [
    ...(booking.hotel?.isPoolIncluded ? [formatMessage({ id: "common.filter.poolIncluded" })] : []),
    ...(assetName && packaged.length > 0 ? [assetName] : []),
    ...packaged.map(({ label }) => formatAddonCategory(intl, label)),
  ];
  const extras = booking.addons ?? [];
  if (included.length + extras.length === 0) return null;
  return (
    <View style={[styles.list, styles.ruled]}>
      {included.map((label, index) => (
        <BreakdownLine
          key={index}
          label={label}
          value={formatMessage({ id: "hotel.offerDetail.offer_include" })}
        />
      ))}
      {extras.length > 0 && (
        <View style={[styles.list, included.length > 0 && styles.ruled]}>
          {extras.map(({ id, label, quantity, totalPrice }) => (
            <BreakdownLine
              key={id}
              badge={
                <View style={styles.badge}>
                  <DSText typo="body4_bold" color="pureCloud">
                    {quantity ?? 1}
                  </DSText>
                </View>
              }
              label={formatAddonCategory(intl, label)}
              value={getPrice(totalPrice)}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8 },
  ruled: { paddingTop: 16, borderTopWidth: 1, borderTopColor: colors.shadowBlack10 },
  badge: {
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.shadowBlack,
  },
});
