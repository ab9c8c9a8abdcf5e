import { StyleSheet } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { colors, shadows } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

interface FavoriteHeartProps {
  hotelName: string | undefined;
  /** From `useFavorites`, read by the list: a card subscribes to nothing. */
  isFavorite: boolean;
  disabled?: boolean;
  onPress: () => void;
  testID?: string;
}

/** The round button over a card's photo that keeps the hotel, and lets it go. */
export function FavoriteHeart({ hotelName, isFavorite, ...touchable }: FavoriteHeartProps) {
  const { formatMessage } = useIntl();
  return (
    <Touchable
      role="checkbox"
      aria-checked={isFavorite}
      aria-label={[formatMessage({ id: "common.myFavorites" }), hotelName].filter(Boolean).join(", ")}
      hitSlop={8}
      style={styles.heart}
      {...touchable}
    >
      <DSIcon name={isFavorite ? "heart-active" : "heart"} size={20} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  heart: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.pureCloud,
    ...shadows[100],
  },
});
