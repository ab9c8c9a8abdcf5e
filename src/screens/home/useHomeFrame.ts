import { useFocusEffect } from "expo-router";
import { useCallback, useEffect, useRef, useState } from "react";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native";

import type { SectionState } from "./HomeSection";
import { isHoldingSight, placeArrival } from "./placeArrival";

const LONGEST_COVER_MS = 4000;
/** A guest who comes back to the page finds out first where they are; what failed before arrives meanwhile. */
const GLANCE_MS = 1000;

interface Frame<Section> {
  sections: readonly Section[];
  /** Those whose own skeleton keeps their place: they hadn't answered when the page's went. */
  outlined: readonly string[];
}

/** When the page's skeleton goes, and how the sections stand: in which order, and which of them in outline. */
export function useHomeFrame<Section extends { name: string; Skeleton?: unknown }>(all: readonly Section[]) {
  const [frame, setFrame] = useState<Frame<Section>>({ sections: all, outlined: [] });
  const [isCovered, setIsCovered] = useState(true);
  const latestFrame = useRef(frame);
  const awaited = useRef(new Set(all.map(({ name }) => name)));
  const shown = useRef(new Set<string>());
  /** Outlined, with nothing to show in the end. */
  const emptied = useRef(new Set<string>());
  const heights = useRef<Record<string, number>>({});
  const sight = useRef({ top: 0, height: 0 });
  const isBeingRead = useRef(false);
  const hasLeft = useRef(false);

  const change = useCallback((part: Partial<Frame<Section>>) => {
    latestFrame.current = { ...latestFrame.current, ...part };
    setFrame(latestFrame.current);
  }, []);

  /** Where everything lies, as the functions of `placeArrival.ts` take it. */
  const getPlaces = useCallback(() => {
    const { [HEAD]: firstTop = 0, ...known } = heights.current;
    const { top, height } = sight.current;
    return [known, firstTop, { top, bottom: top + height }] as const;
  }, []);

  const dropEmptied = useCallback(() => {
    if (emptied.current.size === 0) return;
    const { sections, outlined } = latestFrame.current;
    const isDropped = (name: string) =>
      emptied.current.has(name) && !isHoldingSight(sections, name, ...getPlaces());
    const kept = outlined.filter((name) => !isDropped(name));
    if (kept.length === outlined.length) return;
    emptied.current = new Set(kept.filter((name) => emptied.current.has(name)));
    change({ outlined: kept });
  }, [change, getPlaces]);

  useEffect(() => {
    const timer = setTimeout(() => {
      const late = all.filter(({ name, Skeleton }) => Skeleton && awaited.current.has(name));
      change({ outlined: late.map(({ name }) => name) });
      setIsCovered(false);
    }, LONGEST_COVER_MS);
    return () => clearTimeout(timer);
  }, [all, change]);

  useFocusEffect(
    useCallback(() => {
      if (isCovered) return undefined;
      const timer = setTimeout(() => (isBeingRead.current = true), hasLeft.current ? GLANCE_MS : 0);
      return () => {
        clearTimeout(timer);
        isBeingRead.current = false;
        hasLeft.current = true;
        // Next time everything stands where it belongs, unless the guest has scrolled and looks for what they saw.
        const { sections, outlined } = latestFrame.current;
        if (sight.current.top > 0 || (sections === all && emptied.current.size === 0)) return;
        change({ sections: all, outlined: outlined.filter((name) => !emptied.current.has(name)) });
        emptied.current.clear();
      };
    }, [all, change, isCovered]),
  );

  const onReport = useCallback(
    (name: string, { isReady, hasContent }: SectionState) => {
      const isArriving = hasContent && !shown.current.has(name);
      if (hasContent) shown.current.add(name);
      else shown.current.delete(name);

      const { sections, outlined } = latestFrame.current;
      if (outlined.includes(name)) {
        if (hasContent) change({ outlined: outlined.filter((other) => other !== name) });
        if (isReady && !hasContent) emptied.current.add(name);
        else emptied.current.delete(name);
        dropEmptied();
      } else if (isArriving && isBeingRead.current) {
        change({ sections: placeArrival(sections, name, ...getPlaces()) });
      }
      if (isReady && awaited.current.delete(name) && awaited.current.size === 0) setIsCovered(false);
    },
    [change, dropEmptied, getPlaces],
  );

  return {
    ...frame,
    isCovered,
    onReport,
    onHeight: useCallback((name: string, height: number) => {
      heights.current[name] = height;
    }, []),
    onWindowLayout: useCallback(({ nativeEvent }: LayoutChangeEvent) => {
      sight.current.height = nativeEvent.layout.height;
    }, []),
    onScroll: useCallback(
      ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        sight.current.top = nativeEvent.contentOffset.y;
        dropEmptied();
      },
      [dropEmptied],
    ),
  };
}

/** What stands above the sections. */
export const HEAD = "head";
