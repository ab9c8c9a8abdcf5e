import { StyleSheet, View } from "react-native";

import { HotelRateAndReview } from "@/components/hotel-card/HotelRateAndReview";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

import { HotelTopReviews } from "../sections/reviews/HotelTopReviews";
import type { UserReview } from "../sections/reviews/useReviews";
import { useTabHeading } from "../tabs/SectionHeadings";
import { StarsAndTag } from "./StarsAndTag";

interface HotelDetailsInformationsProps {
  name: string;
  address: string;
  stars?: number;
  isNewHotel: boolean;
  reviewCount?: number;
  reviewRating?: number;
  /** Absent while they are awaited. */
  reviews?: readonly UserReview[];
  onPressReviews: () => void;
  onOpenMap: () => void;
}

/** The hotel in a few lines, under the photos of the classic header. */
export function HotelDetailsInformations({
  name,
  address,
  stars,
  isNewHotel,
  reviewCount,
  reviewRating,
  reviews,
  onPressReviews,
  onOpenMap,
}: HotelDetailsInformationsProps) {
  const { formatMessage } = useIntl();
  const heading = useTabHeading("PRESENTATION");
  return (
    <View style={styles.block}>
      <View style={styles.lines}>
        <DSText {...heading} typo="title1" role="heading" aria-level={1} numberOfLines={2}>
          {name}
        </DSText>
        <StarsAndTag stars={stars} starSize={15} isNewHotel={isNewHotel} />
        <View style={styles.address}>
          <DSText typo="body3_neutral" color="shadowBlack80" numberOfLines={2} style={styles.addressText}>
            {address}
          </DSText>
          <DSButton
            variant="outlined"
            size="small"
            label={formatMessage({ id: "hotel.cta.view_map" })}
            onPress={onOpenMap}
            style={styles.mapButton}
          />
        </View>
        {!!reviewRating && !!reviewCount && (
          <HotelRateAndReview
            isFromHotelScreen
            reviewCount={reviewCount}
            reviewRating={reviewRating}
            onPressReviews={onPressReviews}
          />
        )}
      </View>
      <HotelTopReviews reviews={reviews} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingTop: 20, paddingBottom: 8, backgroundColor: colors.pureCloud },
  lines: { gap: 10, paddingHorizontal: 20 },
  address: { flexDirection: "row", alignItems: "center", gap: 12 },
  addressText: { flex: 1 },
  mapButton: { width: "auto" },
});
