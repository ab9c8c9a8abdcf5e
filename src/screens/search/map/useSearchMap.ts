import { useEffect, useRef, useState } from "react";
import {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
  type SharedValue,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import { useAppWindowHeight } from "@/design-system/window/AppWindow";
import { useKameleoonFeatureFlag } from "@/hooks";
import type { DevicePosition } from "@/platform/position/types";
import { productAnalytics } from "@/platform/product-analytics";

import { bottomSheetPosition } from "../list/sheetPlace";
import type { SearchListHandle, SearchView, ViewState } from "../searchHandles";
import {
  BUTTON_BOTTOM,
  getListButtonPlace,
  getMapButtonPlace,
  isSheetLifted,
  SLIDE_DISTANCE,
} from "./viewMotion";

const DURATION = 300;
/** A tapped marker lowers the sheet, whose way down may start with a small jump up. */
const DISMISS_REST = 250;

const trackSearchSwitch = (mode: string) => productAnalytics.track("search__switch_to_map_view", { mode });

/** What the guest looks at in the map search, and which hotel is selected. */
export function useSearchMap(position: DevicePosition | undefined, headerHeight: number) {
  useExposures();
  const height = useAppWindowHeight();
  const [viewState, setViewState] = useState<ViewState>(position ? "mapList" : "list");
  const searchListRef = useRef<SearchListHandle>(null);
  const selection = useSelection(height);

  function switchToListImmediate() {
    searchListRef.current?.open();
    setViewState("list");
  }

  const view: SearchView = {
    viewState,
    selected: selection.selected,
    searchListRef,
    trackSearchSwitch,
    switchToListImmediate,
    switchToMapList(isListLowered = false) {
      if (isListLowered) searchListRef.current?.close();
      setViewState("mapList");
    },
    onResetViewState() {
      if (!selection.reset()) return;
      searchListRef.current?.scrollToTop();
      searchListRef.current?.close();
      setViewState(undefined);
    },
  };

  return {
    ...view,
    setSelected: selection.change,
    toggleViewMode() {
      selection.dismiss();
      switchToListImmediate();
    },
    showMapMode() {
      searchListRef.current?.scrollToTop();
      searchListRef.current?.close();
    },
    handleOpenMapList(hasHotels: boolean) {
      setViewState(hasHotels ? "mapList" : undefined);
      if (hasHotels) trackSearchSwitch("automatic");
    },
    onClickMarker(hotelId: number) {
      selection.select(hotelId);
      searchListRef.current?.close();
      trackSearchSwitch("map_interaction");
      setViewState("mapList");
    },
    ...useViewStyles(selection.progress, height, headerHeight),
  };
}

/** The selected hotel, which stays selected until its card has faded out. */
function useSelection(windowHeight: number) {
  const [selected, setSelected] = useState<number>();
  /** 0 without a card, 1 with the carousel in its place. */
  const progress = useSharedValue(0);
  const isDismissible = useSharedValue(1);
  const isShown = useRef(false);
  const isResetting = useRef(false);
  const fading = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(fading.current), []);

  function clearAfterFading() {
    isShown.current = false;
    clearTimeout(fading.current);
    fading.current = setTimeout(() => {
      isResetting.current = false;
      setSelected(undefined);
    }, DURATION);
  }

  function dismiss() {
    progress.set(withTiming(0, { duration: DURATION }));
    clearAfterFading();
  }

  useAnimatedReaction(
    () => bottomSheetPosition.get(),
    (sheetPosition, previous) => {
      if (previous === null || isDismissible.get() < 1 || progress.get() === 0) return;
      if (!isSheetLifted(previous, sheetPosition, windowHeight)) return;
      progress.set(withTiming(0, { duration: DURATION }));
      scheduleOnRN(clearAfterFading);
    },
  );

  return {
    selected,
    progress,
    dismiss,
    select(hotelId: number) {
      // The one selected before may still be fading.
      clearTimeout(fading.current);
      isResetting.current = false;
      isShown.current = true;
      isDismissible.set(0);
      isDismissible.set(withDelay(DISMISS_REST, withTiming(1, { duration: 0 })));
      progress.set(withTiming(1, { duration: DURATION }));
      setSelected(hotelId);
    },
    /** Another card of the carousel, which may come to rest, or be loaded, after the guest has left it. */
    change(hotelId: number) {
      if (isShown.current) setSelected(hotelId);
    },
    /** False while the last reset still runs. */
    reset(): boolean {
      if (isResetting.current) return false;
      isResetting.current = true;
      dismiss();
      return true;
    },
  };
}

/** What can't be seen can't be reached by keyboard or screen reader either. */
function getDisplay(opacity: number): "flex" | "none" {
  "worklet";
  return opacity > 0 ? "flex" : "none";
}

function useViewStyles(selection: SharedValue<number>, windowHeight: number, headerHeight: number) {
  const modeButtonStyle = useAnimatedStyle(() => {
    const place = getListButtonPlace(selection.get(), bottomSheetPosition.get(), windowHeight, headerHeight);
    return {
      zIndex: 5,
      bottom: BUTTON_BOTTOM,
      display: getDisplay(place.opacity),
      opacity: place.opacity,
      transform: [{ translateY: -place.lift }, { scale: place.scale }],
      pointerEvents: place.opacity > 0.5 ? "auto" : "none",
    };
  });
  const mapModeButtonStyle = useAnimatedStyle(() => {
    const { opacity, scale } = getMapButtonPlace(bottomSheetPosition.get(), windowHeight);
    return {
      zIndex: 11,
      bottom: BUTTON_BOTTOM,
      display: getDisplay(opacity),
      opacity,
      transform: [{ scale }],
      pointerEvents: opacity > 0.5 ? "auto" : "none",
    };
  });
  const carouselStyle = useAnimatedStyle(() => {
    const progress = selection.get();
    return {
      zIndex: 5,
      opacity: progress,
      transform: [{ translateY: progress > 0 ? (1 - progress) * SLIDE_DISTANCE : 0 }],
    };
  });
  return { modeButtonStyle, mapModeButtonStyle, carouselStyle };
}

/** Nothing differs between the groups of these tests: they show whether the experiments themselves count right. */
function useExposures() {
  useKameleoonFeatureFlag(FEATURE_KEYS.A_A_TEST);
  useKameleoonFeatureFlag(FEATURE_KEYS.A_A_A_TEST);
  useKameleoonFeatureFlag(FEATURE_KEYS.A_A_A_ATEST);
}
