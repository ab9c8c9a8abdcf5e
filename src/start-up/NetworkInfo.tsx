import { useSegments } from "expo-router";
import { memo, useEffect, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { useHasSettled } from "@/design-system/modals/useHasSettled";
import { useSpoken } from "@/design-system/speech/useSpoken";
import { useIntl } from "@/i18n/intl";
import { networkStatus } from "@/platform/network-status";

const HIDDEN_OFFSET = 100;
const PADDING = 10;

/**
 * Tells at the bottom of every screen that the device has no connection, until it has or the guest closes it. Not on a
 * first launch: it needs none, and its one button stands there.
 */
export const NetworkInfo = memo(function NetworkInfo() {
  const { formatMessage } = useIntl();
  const [isOffline, setOffline] = useState(false);
  const [isDismissed, setDismissed] = useState(false);
  const isFirstLaunch = useSegments()[0] === "(onboarding)";
  const isVisible = isOffline && !isDismissed && !isFirstLaunch;
  // Until then a second tap on the closed banner must not press what it lay over.
  const isGone = useHasSettled(!isVisible);
  const text = formatMessage({ id: "common.network.error.message" });
  const spoken = useSpoken(isVisible && text, "polite");
  const { bottom } = useSafeAreaInsets();
  const hiddenOffset = HIDDEN_OFFSET + bottom;
  const offset = useSharedValue(hiddenOffset);

  useEffect(
    () =>
      networkStatus.subscribe(({ isConnected }) => {
        setOffline(isConnected === false);
        if (isConnected) setDismissed(false);
      }),
    [],
  );

  useEffect(() => {
    offset.set(
      isVisible
        ? withSpring(0, { damping: 15 })
        : withTiming(hiddenOffset, { duration: 300, easing: Easing.out(Easing.exp) }),
    );
  }, [isVisible, offset, hiddenOffset]);

  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: offset.get() }],
    // In large letters the banner is higher than the way it slides, and Android also lets what is unseen take touches.
    opacity: offset.get() < HIDDEN_OFFSET ? 1 : 0,
  }));

  return (
    <View style={[styles.place, { pointerEvents: isGone ? "none" : "auto" }]}>
      <Animated.View
        style={[styles.banner, { paddingBottom: bottom + PADDING }, slide]}
        aria-hidden={!isVisible}
        {...spoken}
      >
        <Touchable
          aria-label={formatMessage({ id: "common.close" })}
          disabled={!isVisible}
          onPress={() => setDismissed(true)}
          style={styles.close}
          pressedStyle={styles.closePressed}
        >
          <DSIcon name="close" size={20} color="purpleWhite" />
        </Touchable>
        <Text style={styles.text} maxFontSizeMultiplier={1.6}>
          {text}
        </Text>
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  /** Cuts off the hidden banner: else a browser's page is higher than its window, and scrolls. */
  place: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 1,
    overflow: "hidden",
  },
  banner: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    padding: PADDING,
    backgroundColor: "#38bdf8",
  },
  close: { borderRadius: 20, padding: 6 },
  closePressed: { backgroundColor: "#dddddd" },
  text: { flex: 1, color: "white", fontSize: 14, fontFamily: "Poppins" },
});
