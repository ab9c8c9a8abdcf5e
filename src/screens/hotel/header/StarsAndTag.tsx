import { StyleSheet, View } from "react-native";

import { DSTag } from "@/design-system/display/DSTag";
import { StarRatingRow } from "@/design-system/display/StarRatingRow";
import { useIntl } from "@/i18n/intl";

interface StarsAndTagProps {
  stars?: number | null;
  starSize: number;
  isNewHotel: boolean;
}

/** Nothing for a hotel that has no stars and isn't new. */
export function StarsAndTag({ stars, starSize, isNewHotel }: StarsAndTagProps) {
  const { formatMessage } = useIntl();
  const count = Math.ceil(stars ?? 0);
  if (count <= 0 && !isNewHotel) return null;
  return (
    <View style={styles.row}>
      {count > 0 && <StarRatingRow count={count} size={starSize} />}
      {isNewHotel && <DSTag label={formatMessage({ id: "hotel-new.hotel.badge" })} />}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center", gap: 8 } });
