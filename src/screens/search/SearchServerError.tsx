import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { FailurePage } from "@/components/pages/FailurePage";
import { testIds } from "@/design-system/testIds";
import { useIntl } from "@/i18n/intl";
import { totalTabBarHeight } from "@/screens/tabs/tabBarHeight";

interface SearchServerErrorProps {
  /** The header stays above it, and usable. */
  topInset: number;
  isRetrying: boolean;
  onRetry: () => void;
}

const { container, retryButton } = testIds.searchMap.serverError;

/** In place of map and list while the hotels can't be loaded. */
export function SearchServerError({ topInset, ...retry }: SearchServerErrorProps) {
  const { bottom } = useSafeAreaInsets();
  const { formatMessage } = useIntl();
  return (
    <FailurePage
      testID={container}
      retryTestID={retryButton}
      text={formatMessage({ id: "search.serverError.subtitle" })}
      {...retry}
      style={[styles.layer, { paddingTop: topInset, paddingBottom: totalTabBarHeight(bottom) }]}
    />
  );
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, zIndex: 20 } });
