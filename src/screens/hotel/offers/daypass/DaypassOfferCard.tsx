import { StyleSheet, View } from "react-native";

import type { RatePlanDTO } from "@/api/schemas/offers";
import { DAYPASS_ASSET_TYPES_BY_NAME } from "@/constants/daypassAssetTypes";
import { DSButton } from "@/design-system/buttons/DSButton";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, shadows } from "@/design-system/theme/tokens";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { readableText } from "@/i18n/html";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";
import type { getDaypassPrice } from "@/services/offers/offerPrice";

import { IncludesFees } from "../cards/IncludesFees";
import { HotelOfferPhotosCarousel } from "../HotelOfferPhotosCarousel";

interface DaypassOfferCardProps {
  ratePlan: RatePlanDTO;
  price: ReturnType<typeof getDaypassPrice>;
  isOutdated: boolean;
  onSelect?: () => void;
}

const PHOTO_HEIGHT = 194;
const MARGIN = 20;
const ids = testIds.hotelView.offers.daypassOffers;

export function DaypassOfferCard({ ratePlan, price, isOutdated, onSelect }: DaypassOfferCardProps) {
  const { formatMessage } = useIntl();
  const width = useAppWindowWidth() - 2 * MARGIN;
  const { name, capacity, childrenCapacity } = ratePlan;
  const description = readableText(ratePlan.shortDescription);
  return (
    <View testID={ids.card} style={styles.card}>
      <View style={styles.photos}>
        <HotelOfferPhotosCarousel photos={ratePlan.sortedPhotos} width={width} height={PHOTO_HEIGHT} />
        <AssetTag name={ratePlan.mainAssetType} />
      </View>
      <View style={styles.body}>
        <DSText typo="title4">{name}</DSText>
        {!!description && <DSText typo="body3_neutral">{description}</DSText>}
        <View style={styles.footer}>
          <View style={styles.price}>
            <DSText typo="title1">{getPrice(price?.price, true)}</DSText>
            {price?.includesAllTaxes && <IncludesFees isAtStart />}
            {!!capacity && (
              <DSText typo="captionMedium" color="shadowBlack60">
                {formatMessage(
                  { id: "hotel-daypass.rate-plan-max-capacity" },
                  { capacity, childCapacity: childrenCapacity ?? 0 },
                )}
              </DSText>
            )}
          </View>
          {onSelect && (
            <DSButton
              testID={ids.reserveButton}
              label={formatMessage({ id: "common.button.booked" })}
              isDisabled={isOutdated}
              onPress={onSelect}
              style={styles.button}
            />
          )}
        </View>
      </View>
    </View>
  );
}

function AssetTag({ name }: { name: string }) {
  const { formatMessage } = useIntl();
  const asset = Object.hasOwn(DAYPASS_ASSET_TYPES_BY_NAME, name) && DAYPASS_ASSET_TYPES_BY_NAME[name];
  if (!asset) return null;
  return (
    <View style={styles.tag}>
      <asset.Icon width={16} height={16} />
      <DSText typo="captionMedium_focus">{formatMessage({ id: asset.labelId })}</DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: MARGIN,
    borderRadius: radius.md,
    backgroundColor: colors.pureCloud,
    ...shadows[100],
  },
  photos: {
    height: PHOTO_HEIGHT,
    overflow: "hidden",
    borderTopLeftRadius: radius.md,
    borderTopRightRadius: radius.md,
    backgroundColor: colors.shadowBlack10,
  },
  tag: {
    position: "absolute",
    top: 12,
    left: 12,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: radius.full,
    backgroundColor: colors.pureCloud,
  },
  body: { gap: 8, padding: 16 },
  footer: { flexDirection: "row", alignItems: "center", gap: 12, marginTop: 8 },
  price: { flex: 1 },
  button: { width: "auto" },
});
