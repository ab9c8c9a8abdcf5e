import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { DSButton } from "@/design-system/buttons/DSButton";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { totalTabBarHeight } from "@/screens/tabs/searchSheet";

import { MaintenanceIllustration } from "./illustrations";

interface SearchServerErrorProps {
  /** The header stays above it, and usable. */
  topInset: number;
  isRetrying: boolean;
  onRetry: () => void;
}

const { container, retryButton } = testIds.searchMap.serverError;

/** In place of map and list while the hotels can't be loaded. */
export function SearchServerError({ topInset, isRetrying, onRetry }: SearchServerErrorProps) {
  const { bottom } = useSafeAreaInsets();
  const { formatMessage } = useIntl();
  return (
    <View
      testID={container}
      role="alert"
      style={[styles.layer, { paddingTop: topInset, paddingBottom: totalTabBarHeight(bottom) }]}
    >
      <MaintenanceIllustration />
      <View style={styles.texts}>
        <DSText typo="title6" role="heading" style={styles.centred}>
          {formatMessage({ id: "common.message.error.occurred" })}
        </DSText>
        <DSText typo="body3_neutral" style={styles.centred}>
          {formatMessage({ id: "search.serverError.subtitle" })}
        </DSText>
      </View>
      <DSButton
        testID={retryButton}
        size="small"
        label={formatMessage({ id: "search.serverError.retry" })}
        isLoading={isRetrying}
        onPress={onRetry}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 20,
    alignItems: "center",
    justifyContent: "center",
    gap: 24,
    paddingHorizontal: 32,
    backgroundColor: colors.pureCloud,
  },
  texts: { gap: 8 },
  centred: { textAlign: "center" },
  button: { width: "auto", minWidth: 160 },
});
