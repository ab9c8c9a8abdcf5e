import { useFocusEffect } from "expo-router";
import { useCallback, useEffect, useReducer, useRef } from "react";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native";

import { followHome, openHome, type HomeEvent, type HomeFrame, type Places } from "./homeFrame";
import type { SectionState } from "./HomeSection";

const LONGEST_COVER_MS = 4000;
/** A guest who comes back to the page finds out first where they are; what failed before arrives meanwhile. */
const GLANCE_MS = 1000;

/** What stands above the sections. */
export const HEAD = "head";

/** When the page's skeleton goes, and how the sections stand: in which order, and which of them in outline. */
export function useHomeFrame<Section extends { name: string; Skeleton?: unknown }>(all: readonly Section[]) {
  const measures = useRef({ heights: {} as Record<string, number>, top: 0, height: 0 });
  const [frame, send] = useReducer(
    (now: HomeFrame<Section>, [event, places]: [HomeEvent, Places]) => followHome(now, event, all, places),
    all,
    openHome,
  );
  const { isCovered } = frame;

  const tell = useCallback((event: HomeEvent) => {
    const { heights, top, height } = measures.current;
    const { [HEAD]: firstTop = 0, ...known } = heights;
    send([event, [known, firstTop, { top, bottom: top + height }]]);
  }, []);

  useEffect(() => {
    const timer = setTimeout(() => tell({ type: "waitedLongEnough" }), LONGEST_COVER_MS);
    return () => clearTimeout(timer);
  }, [tell]);

  const hasLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (isCovered) return undefined;
      const timer = setTimeout(() => tell({ type: "isBeingRead" }), hasLeft.current ? GLANCE_MS : 0);
      return () => {
        clearTimeout(timer);
        hasLeft.current = true;
        tell({ type: "left" });
      };
    }, [isCovered, tell]),
  );

  return {
    ...frame,
    onReport: useCallback(
      (name: string, state: SectionState) => tell({ type: "report", name, ...state }),
      [tell],
    ),
    onClosed: useCallback((name: string) => tell({ type: "closed", name }), [tell]),
    onHeight: useCallback((name: string, height: number) => {
      measures.current.heights[name] = height;
    }, []),
    onWindowLayout: useCallback(({ nativeEvent }: LayoutChangeEvent) => {
      measures.current.height = nativeEvent.layout.height;
    }, []),
    onScroll: useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      measures.current.top = nativeEvent.contentOffset.y;
    }, []),
  };
}
