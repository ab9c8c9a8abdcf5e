import { useFocusEffect } from "expo-router";
import { useCallback, useEffect, useRef, useState } from "react";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native";

import type { SectionState } from "./HomeSection";
import { placeArrival } from "./placeArrival";

const LONGEST_COVER_MS = 4000;
/** A guest who comes back to the page finds out first where they are; what failed before arrives meanwhile. */
const GLANCE_MS = 1000;

/** When the page's skeleton goes, and in which order the sections stand. */
export function useHomeFrame<Section extends { name: string }>(all: readonly Section[]) {
  const [sections, setSections] = useState(all);
  const [isCovered, setIsCovered] = useState(true);
  const awaited = useRef(new Set(all.map(({ name }) => name)));
  const shown = useRef(new Set<string>());
  const heights = useRef<Record<string, number>>({});
  const sight = useRef({ top: 0, height: 0 });
  const isBeingRead = useRef(false);
  const hasLeft = useRef(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsCovered(false), LONGEST_COVER_MS);
    return () => clearTimeout(timer);
  }, []);

  useFocusEffect(
    useCallback(() => {
      if (isCovered) return undefined;
      const timer = setTimeout(() => (isBeingRead.current = true), hasLeft.current ? GLANCE_MS : 0);
      return () => {
        clearTimeout(timer);
        isBeingRead.current = false;
        hasLeft.current = true;
        // Next time everything stands where it belongs, unless the guest has scrolled and looks for what they saw.
        if (sight.current.top === 0) setSections(all);
      };
    }, [all, isCovered]),
  );

  const onReport = useCallback((name: string, { isReady, hasContent }: SectionState) => {
    const isArriving = hasContent && !shown.current.has(name);
    if (hasContent) shown.current.add(name);
    else shown.current.delete(name);

    if (isArriving && isBeingRead.current) {
      const { [HEAD]: firstTop = 0, ...known } = heights.current;
      const { top, height } = sight.current;
      setSections((current) => placeArrival(current, name, known, firstTop, { top, bottom: top + height }));
    }
    if (isReady && awaited.current.delete(name) && awaited.current.size === 0) setIsCovered(false);
  }, []);

  return {
    sections,
    isCovered,
    onReport,
    onHeight: useCallback((name: string, height: number) => {
      heights.current[name] = height;
    }, []),
    onWindowLayout: useCallback(({ nativeEvent }: LayoutChangeEvent) => {
      sight.current.height = nativeEvent.layout.height;
    }, []),
    onScroll: useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      sight.current.top = nativeEvent.contentOffset.y;
    }, []),
  };
}

/** What stands above the sections. */
export const HEAD = "head";
