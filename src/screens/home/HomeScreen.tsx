import { useDeferredValue } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { ReachableView } from "@/design-system/modals/ReachableView";
import { colors } from "@/design-system/theme/tokens";
import { usePushPermission } from "@/screens/search/usePushPermission";

import { HomeHeader } from "./header/HomeHeader";
import { HomeSkeleton } from "./HomeSkeleton";
import { HomeSuperFilters } from "./quick-filters/HomeSuperFilters";
import { HOME_SECTIONS } from "./sections";
import { SectionSlot } from "./SectionSlot";
import { HEAD, useHomeFrame } from "./useHomeFrame";

/** The first tab of guests who try the new home page. */
export function HomeScreen({ askPushNotificationPermission }: { askPushNotificationPermission: boolean }) {
  const { top } = useSafeAreaInsets();
  const frame = useHomeFrame(HOME_SECTIONS);
  const { sections, outlined, closing, isCovered, onHeight } = frame;
  usePushPermission(askPushNotificationPermission);
  // After the skeleton and bit by bit, so that tabs and scrolling answer meanwhile.
  const isDrawn = useDeferredValue(true, false);

  return (
    <View style={styles.screen}>
      <ReachableView isReachable={!isCovered}>
        <ScrollView
          testID="home-page"
          scrollEnabled={!isCovered}
          // What arrives above doesn't move what is being read; browsers see to it by themselves.
          maintainVisibleContentPosition={KEEP_IN_PLACE}
          scrollEventThrottle={16}
          onScroll={frame.onScroll}
          onLayout={frame.onWindowLayout}
          contentContainerStyle={styles.content}
        >
          <View
            style={{ paddingTop: top }}
            onLayout={({ nativeEvent }) => onHeight(HEAD, nativeEvent.layout.height)}
          >
            {isDrawn && <HomeHeader />}
            {isDrawn && <HomeSuperFilters />}
          </View>
          {isDrawn &&
            sections.map(({ name, Section, Skeleton }) => (
              <SectionSlot
                key={name}
                name={name}
                Section={Section}
                Skeleton={outlined.includes(name) ? Skeleton : undefined}
                isFirstOutlined={outlined[0] === name}
                isClosing={closing.includes(name)}
                onClosed={frame.onClosed}
                onReport={frame.onReport}
                onHeight={onHeight}
              />
            ))}
        </ScrollView>
      </ReachableView>
      {isCovered && (
        <View style={[styles.cover, { paddingTop: top }]}>
          <HomeSkeleton />
        </View>
      )}
    </View>
  );
}

const KEEP_IN_PLACE = { minIndexForVisible: 0 };

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.shadowBlack3 },
  content: { paddingBottom: 32 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: colors.shadowBlack3 },
});
