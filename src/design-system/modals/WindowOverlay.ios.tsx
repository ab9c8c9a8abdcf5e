import { useEffect, useRef, useState, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { FullWindowOverlay } from "react-native-screens";

import { turnTo } from "@/design-system/speech/turnTo";

import { useSheets } from "./layerStack";

/** As long as a layer takes to come, and before it says its name. */
const RISE_MS = 400;

/**
 * Only a view of the window itself lies above a screen that iOS presents as a card. No view controller is above such a view,
 * and without one the menus of web pages in it never open.
 */
export function WindowOverlay({ children }: { children: ReactNode }) {
  const view = useRef<View>(null);
  const hasCard = useSheets(({ sheets }) => sheets.some(({ isScreen }) => isScreen));
  const [isOverCard, setOverCard] = useState(hasCard);
  // A card may also open under an alert that has just come. Not back again: under another parent, web pages start anew.
  if (hasCard && !isOverCard) setOverCard(true);

  useEffect(() => {
    // The other view takes VoiceOver along by itself.
    const timer = setTimeout(() => turnTo(view.current), RISE_MS);
    return () => clearTimeout(timer);
  }, []);

  if (isOverCard) return <FullWindowOverlay>{children}</FullWindowOverlay>;
  return (
    <View ref={view} collapsable={false} style={styles.overlay}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ overlay: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" } });
