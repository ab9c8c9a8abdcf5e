import { LinearGradient } from "expo-linear-gradient";
import { useState } from "react";
import {
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
} from "react-native";

import { useScrollableContent } from "@/hooks/useScrollableContent";

type FadingScrollViewProps = Omit<ScrollViewProps, "onLayout" | "onContentSizeChange" | "onScroll" | "style">;

/** Fills its place, and fades out at the lower edge as long as there is more below. */
export function FadingScrollView(props: FadingScrollViewProps) {
  const { isScrollable, onScrollViewLayout, onScrollViewContentSizeChange } = useScrollableContent();
  const [isAtEnd, setAtEnd] = useState(false);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
    // Devices round the three differently.
    setAtEnd(layoutMeasurement.height + contentOffset.y >= contentSize.height - 1);
  }

  return (
    <View style={styles.place}>
      <ScrollView
        {...props}
        onLayout={onScrollViewLayout}
        onContentSizeChange={onScrollViewContentSizeChange}
        onScroll={follow}
        scrollEventThrottle={16}
      />
      {isScrollable && !isAtEnd && <LinearGradient colors={["#FFFFFF00", "#FFFFFF"]} style={styles.fade} />}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1 },
  fade: { position: "absolute", bottom: 0, left: 0, right: 0, height: 50, pointerEvents: "none" },
});
