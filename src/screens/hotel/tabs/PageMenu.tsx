import { useState } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, type SharedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { colors } from "@/design-system/theme/tokens";

import { useHotelStore } from "../store/HotelStoreProvider";
import { HotelDetailsMenu, type HotelDetailsMenuProps } from "./HotelDetailsMenu";
import type { SectionTops } from "./sections";

type PageMenuProps = Omit<HotelDetailsMenuProps, "activeSection" | "offersCount">;

/** The tabs, which follow the page by themselves: scrolling redraws nothing else. */
export function PageMenu(props: PageMenuProps) {
  const activeSection = useHotelStore((state) => state.activeSection);
  const offersCount = useHotelStore((state) => state.offers?.offerAvailabilities?.offers?.length ?? 0);
  return <HotelDetailsMenu {...props} activeSection={activeSection} offersCount={offersCount} />;
}

interface PinnedMenuProps extends PageMenuProps {
  scrollY: SharedValue<number>;
  tops: SharedValue<SectionTops>;
}

/** A second row of tabs at the top of the screen, once the one in the page has reached it. */
export function PinnedMenu({ scrollY, tops, ...menu }: PinnedMenuProps) {
  const { top } = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  const pin = useAnimatedStyle(() => {
    // The tabs of the page end where the offers begin.
    const from = (tops.get().OFFERS ?? 0) - height;
    const isPinned = height > 0 && from > 0 && scrollY.get() >= from;
    return { opacity: isPinned ? 1 : 0, transform: [{ translateY: isPinned ? 0 : -2 * height }] };
  });
  return (
    <Animated.View
      // Screen readers have the tabs in the page.
      aria-hidden
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.pinned, { paddingTop: top }, pin]}
    >
      <PageMenu {...menu} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pinned: { position: "absolute", top: 0, left: 0, right: 0, zIndex: 2, backgroundColor: colors.pureCloud },
});
