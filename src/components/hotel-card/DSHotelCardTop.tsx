import { StyleSheet, View, type ViewStyle } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { colors, shadows, type ColorToken } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";
import { toggleFavorite } from "@/services/favorites/favorites";

import { FavoriteHeart } from "./FavoriteHeart";

interface DSHotelCardTopProps {
  /** Without one, the heart alone is drawn, and does nothing. */
  hotelId?: number;
  hotelName?: string;
  /** From `useFavorites`, read by the list: a card subscribes to nothing. */
  isFavorite: boolean;
  isPoolIncluded?: boolean;
  /** The hotel that an incoming link put first. */
  isSelection?: boolean;
  isUnavailable?: boolean;
  /** The hotel has no offer at all. */
  isSoldOut?: boolean;
  /** Runs when the heart adds the hotel, not when it removes it. */
  onToggleFavorite?: () => void;
  favoriteTestId?: string;
}

/** Badges and heart, laid over a whole card. Touches beside them reach the card below: it is the card's last child. */
export function DSHotelCardTop({
  hotelId,
  hotelName,
  isFavorite,
  isPoolIncluded = false,
  isSelection = false,
  isUnavailable = false,
  isSoldOut = false,
  onToggleFavorite,
  favoriteTestId,
}: DSHotelCardTopProps) {
  const badges = [
    isSelection && <Badge id="search.pinned-hotel.badge" color="shadowBlack" style={styles.selection} />,
    isSoldOut && <Badge id="common.hotel.no.offers" color="shadowBlack" style={styles.white} />,
    isPoolIncluded && <DSHotelPoolBadge />,
  ].filter(Boolean);
  // Only the first stands beside the heart, so that the second has the card's whole width.
  const [firstBadge, secondBadge] = hotelId === undefined ? [] : badges;
  return (
    <View style={styles.layer}>
      <View style={styles.firstRow}>
        <View style={styles.firstBadge}>{firstBadge}</View>
        {isUnavailable && (
          <Badge id="search.pinned-hotel.badge.unavailable" color="pureCloud" style={styles.unavailable} />
        )}
        <FavoriteHeart
          testID={favoriteTestId}
          hotelName={hotelName}
          isFavorite={isFavorite}
          disabled={hotelId === undefined}
          onPress={() => hotelId !== undefined && toggleFavorite(hotelId, onToggleFavorite)}
        />
      </View>
      {secondBadge}
    </View>
  );
}

export function DSHotelPoolBadge() {
  return <Badge id="common.filter.poolIncluded" color="blueSky" style={styles.white} />;
}

function Badge({ id, color, style }: { id: MessageId; color: ColorToken; style: ViewStyle }) {
  return (
    <View style={[styles.badge, style]}>
      <DSText typo="captionMedium_focus" color={color} numberOfLines={1}>
        {useIntl().formatMessage({ id })}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: "flex-start",
    padding: 12,
    pointerEvents: "box-none",
  },
  firstRow: {
    alignSelf: "stretch",
    flexDirection: "row",
    alignItems: "flex-start",
    gap: 8,
    pointerEvents: "box-none",
  },
  firstBadge: { flex: 1, alignItems: "flex-start", pointerEvents: "box-none" },
  badge: {
    height: 28,
    maxWidth: "100%",
    justifyContent: "center",
    paddingHorizontal: 10,
    borderRadius: 14,
    pointerEvents: "none",
  },
  selection: { backgroundColor: colors.sunshineYellow },
  white: { backgroundColor: colors.pureCloud, ...shadows[200] },
  unavailable: { backgroundColor: colors.shadowBlack },
});
