import { useEffect, useRef, useSyncExternalStore } from "react";
import { AccessibilityInfo } from "react-native";

import { appState } from "@/platform/app-state";

import type { Spoken } from "./useSpoken.types";

/** A new screen or sheet takes as long to come, and the screen reader then turns to it: what it was saying is cut off. */
const SETTLING_MS = 500;

/** On phones: speaks a text once, as soon as the guest sees it; the same one again only after it was gone. */
export function useSpeech(text: Spoken, isInSight: boolean): void {
  const whole = [text].flat().filter(Boolean).join("\n");
  const isHeard = useSyncExternalStore(appState.subscribe, isAppShown) && isInSight;
  const told = useRef("");

  useEffect(() => {
    if (!whole) told.current = "";
    if (!isHeard || whole === told.current) return;
    const timer = setTimeout(() => {
      told.current = whole;
      // Behind the name of the button that was pressed.
      AccessibilityInfo.announceForAccessibilityWithOptions(whole, { queue: true });
    }, SETTLING_MS);
    return () => clearTimeout(timer);
  }, [whole, isHeard]);
}

const isAppShown = () => appState.current() !== "background";
