import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { Pressable } from "@/design-system/buttons/Pressable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { colors, radius, shadows } from "@/design-system/theme/tokens";
import { useAppWindowHeight } from "@/design-system/window/AppWindow";
import { useIntl } from "@/i18n/intl";

import { bottomSheetPosition, SHEET_PEEK_SNAP } from "../list/sheetPlace";

const ICON = 20;
const PADDING = 12;

/** Brings the guest's own place to the middle of the map. */
export function CentreButton({ onPress }: { onPress: () => void }) {
  const { top } = useSafeAreaInsets();
  const windowHeight = useAppWindowHeight();
  const { formatMessage } = useIntl();
  // Clear of the lowered list also on screens without a notch.
  const bottom = Math.max(top + 80, SHEET_PEEK_SNAP + 20);
  const coveredAt = windowHeight - bottom - ICON - 2 * PADDING;
  const layer = useAnimatedStyle(() => {
    const sheet = bottomSheetPosition.get();
    // Under the raised list it can't be seen: keyboard and screen readers would reach it all the same.
    return { display: sheet > 0 && sheet <= coveredAt ? "none" : "flex" };
  });
  return (
    <Animated.View style={[styles.layer, { bottom }, layer]}>
      <Pressable
        role="button"
        aria-label={formatMessage({ id: "common.autocomplete.aroundme" })}
        onPress={onPress}
        style={styles.button}
      >
        <DSIcon name="localisation" size={ICON} color="shadowBlack" />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { position: "absolute", right: 12 },
  button: { ...shadows[100], padding: PADDING, borderRadius: radius.full, backgroundColor: colors.pureCloud },
});
