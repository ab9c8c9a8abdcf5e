import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { testIds } from "@/design-system/testIds";
import { useIntl } from "@/i18n/intl";

export interface PageActionsProps {
  hotelName: string;
  isFavorite: boolean;
  onBack: () => void;
  onShare: () => void;
  onFavorite: () => void;
}

/** The round buttons at the top of the page. Touches between them reach what lies below. */
export function PageActions({
  hotelName,
  isFavorite,
  onBack,
  onShare,
  onFavorite,
  style,
}: PageActionsProps & { style?: StyleProp<ViewStyle> }) {
  const { formatMessage } = useIntl();
  return (
    <View style={[styles.row, style]}>
      <DSButton
        icon="chevron-left"
        variant="shadow"
        size="small"
        aria-label={formatMessage({ id: "common.back" })}
        testID={testIds.hotelView.goBackButton}
        onPress={onBack}
      />
      <View style={styles.gap} />
      <DSButton
        icon="share"
        variant="shadow"
        size="small"
        aria-label={formatMessage({ id: "common.shareExperience" })}
        onPress={onShare}
      />
      <DSButton
        icon={isFavorite ? "heart-active" : "heart"}
        variant="shadow"
        size="small"
        role="checkbox"
        aria-checked={isFavorite}
        aria-label={`${formatMessage({ id: "common.myFavorites" })}, ${hotelName}`}
        testID={testIds.hotelView.favoriteButton}
        onPress={onFavorite}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12, pointerEvents: "box-none" },
  gap: { flex: 1, pointerEvents: "none" },
});
