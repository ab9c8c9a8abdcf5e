import { StyleSheet, View } from "react-native";

import type { AmenitiesAccessIncludedDTO } from "@/api/schemas/addons";
import { RemoteIcon } from "@/components/RemoteIcon";
import { POOL_AMENITIES_IDS } from "@/constants/hotelAmenities";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

interface OfferIncludedProps {
  amenitiesAccessIncluded: AmenitiesAccessIncludedDTO[] | undefined;
  /** In the offer's details, which have a heading of their own. */
  isOfferSlider?: boolean;
}

export const isPoolIncluded = (amenities: AmenitiesAccessIncludedDTO[] | undefined): boolean =>
  (amenities ?? []).some(({ id }) => POOL_AMENITIES_IDS.includes(Number(id)));

/** What an offer includes, of which guests are told the pool. */
export function OfferIncluded({ amenitiesAccessIncluded, isOfferSlider = false }: OfferIncludedProps) {
  const { formatMessage } = useIntl();
  if (!isPoolIncluded(amenitiesAccessIncluded)) return null;
  return (
    <View>
      {!isOfferSlider && (
        <DSText typo="captionMedium_focus" color="shadowBlack" style={styles.heading}>
          {formatMessage({ id: "common.included.in.offer" })}
        </DSText>
      )}
      <View style={[styles.item, isOfferSlider && styles.itemInDetails]}>
        <RemoteIcon path="/addons/icons/pool.svg" width={24} color="purpleDawn" />
        <DSText typo={isOfferSlider ? "body3_neutral" : "body4_neutral"} color="purpleDawn">
          {formatMessage({ id: "common.filter.poolIncluded" })}
        </DSText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: 8 },
  item: { flexDirection: "row", alignItems: "center", minWidth: "50%", gap: 6, marginBottom: 12 },
  itemInDetails: { gap: 8, marginBottom: 16 },
});
