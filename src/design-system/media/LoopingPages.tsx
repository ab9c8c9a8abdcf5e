import { useEffect, useLayoutEffect, useRef, useState, type ReactNode } from "react";
import { ScrollView, View, type NativeScrollEvent, type NativeSyntheticEvent } from "react-native";

interface LoopingPagesProps {
  /** At least one. */
  count: number;
  /** Of a page, which fills the view. */
  width: number;
  height: number | "100%";
  /** From 0. */
  initialIndex?: number;
  renderPage: (index: number) => ReactNode;
  /** A swipe has passed the middle between two pages. */
  onIndexChange?: (index: number) => void;
  /** A swipe has come to rest on another page. */
  onArrive?: (index: number) => void;
  testID?: string;
}

/** How far a guest can swipe to one side. */
const REACH = 200;
const REST_MS = 120;

/**
 * Pages to swipe through, one at a time, the last followed by the first. They lie in a long row, in the middle of which
 * the guest begins; only those near the one in view exist.
 */
export function LoopingPages({
  count,
  width,
  height,
  initialIndex = 0,
  renderPage,
  onIndexChange,
  onArrive,
  testID,
}: LoopingPagesProps) {
  const lapsBefore = count > 1 ? Math.ceil(REACH / count) : 0;
  const length = count * (2 * lapsBefore + 1);
  const firstPlace = lapsBefore * count + initialIndex;
  const [place, setPlace] = useState(firstPlace);
  const view = useRef<ScrollView>(null);
  // Scrolling reports faster than the pages are drawn.
  const latest = useRef({ place: firstPlace, arrivedAt: firstPlace });
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  function showPlace() {
    view.current?.scrollTo({ x: latest.current.place * width, animated: false });
  }
  // Before the first picture, and when the window turns.
  useLayoutEffect(showPlace, [width]);

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const position = nativeEvent.contentOffset.x / width;
    const reached = Math.max(0, Math.min(Math.round(position), length - 1));
    if (reached !== latest.current.place) {
      latest.current.place = reached;
      setPlace(reached);
      onIndexChange?.(reached % count);
    }
    clearTimeout(rest.current);
    if (Math.abs(position - reached) > 0.01 || reached === latest.current.arrivedAt) return;
    rest.current = setTimeout(() => {
      latest.current.arrivedAt = reached;
      onArrive?.(reached % count);
    }, REST_MS);
  }

  const first = Math.max(0, place - 1);
  const last = Math.min(length - 1, place + 1);
  const pages = Array.from({ length: last - first + 1 }, (_, index) => first + index);
  return (
    <ScrollView
      ref={view}
      testID={testID}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      contentOffset={{ x: firstPlace * width, y: 0 }}
      // Over the screens, a browser draws the row some time before it can be scrolled.
      onLayout={showPlace}
      onScroll={followScroll}
      scrollEventThrottle={16}
      style={{ width, height }}
    >
      <View key="before" style={{ width: first * width }} />
      {pages.map((page) => (
        <View key={page} aria-hidden={page !== place} style={{ width, height }}>
          {renderPage(page % count)}
        </View>
      ))}
      <View key="after" style={{ width: (length - 1 - last) * width }} />
    </ScrollView>
  );
}
