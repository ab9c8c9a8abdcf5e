import { memo } from "react";
import { StyleSheet, View } from "react-native";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { getCardPhotos } from "@/components/hotel-card/cardPhotos";
import { Touchable } from "@/design-system/buttons/Touchable";
import { HotelPhoto } from "@/design-system/media/HotelPhoto";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";
import type { ShownPrice } from "@/services/prices/shownPrice";

import { HotelPlace } from "../HotelPlace";

const HOME_RESUME_CARD_WIDTH = 300;

interface HomeResumeHotelCardProps {
  hotel: HotelCardDTO;
  /** "yyyy-MM-dd" */
  checkinDate: string;
  price?: ShownPrice;
  onOpen: (hotel: { slug: string; checkinDate: string }) => void;
}

/** Subscribes to nothing, as every card of a list. */
export const HomeResumeHotelCard = memo(function HomeResumeHotelCard({
  hotel,
  checkinDate,
  price,
  onOpen,
}: HomeResumeHotelCardProps) {
  const { formatMessage } = useIntl();
  return (
    <Touchable
      role="link"
      style={styles.card}
      pressedStyle={styles.pressed}
      onPress={() => onOpen({ slug: hotel.slug, checkinDate })}
    >
      <View aria-hidden style={{ width: price?.includesAllTaxes ? 84 : 98 }}>
        <HotelPhoto
          path={getCardPhotos(hotel, true)[0]}
          width={256}
          alt="home-resume-hotel-picture"
          style={StyleSheet.absoluteFill}
        />
      </View>
      <View style={styles.content}>
        <DSText typo="body4_bold" numberOfLines={1}>
          {hotel.name}
        </DSText>
        <HotelPlace hotel={hotel} />
        {price && (
          <View style={styles.price}>
            <DSText typo="body3_bold">{getPrice(price.price)}</DSText>
            {price.includesAllTaxes && (
              <DSText typo="captionNeutral" color="shadowBlack60">
                {formatMessage({ id: "common.taxesIncluded" })}
              </DSText>
            )}
          </View>
        )}
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    flexGrow: 1,
    width: HOME_RESUME_CARD_WIDTH,
    minHeight: 92,
    borderRadius: 8,
    overflow: "hidden",
    backgroundColor: colors.pureCloud,
  },
  pressed: { opacity: 0.9 },
  content: { flex: 1, padding: 12 },
  price: { flexGrow: 1, alignItems: "flex-end", justifyContent: "flex-end" },
});
