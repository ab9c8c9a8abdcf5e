import "./systemDialog";

import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, type SharedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PortalHost, PortalProvider } from "react-native-teleport";

import { Backdrop } from "./Backdrop";
import { DSModal } from "./DSModal";
import { topLayer, useLayerStack } from "./layerStack";
import { LAYER_HOST, ModalLayer } from "./ModalLayer";
import {
  closeModalEntry,
  isModalEntryOpen,
  removeModalEntry,
  useModalStack,
  type ModalEntry,
} from "./modalStack";
import { ReachableView } from "./ReachableView";
import { usePresence } from "./usePresence";
import { WindowOverlay } from "./WindowOverlay";

const FADE_MS = 200;

/**
 * Stands around the navigator and draws everything that lies over it: alerts, sheets, full-page modals and lists, in
 * the order in which they were opened. Needs the gesture root, the theme and the languages around it.
 */
export function ModalHost({ children }: { children: ReactNode }) {
  const entries = useModalStack((state) => state.entries);
  const hasLayers = useLayerStack((state) => state.layers.length > 0);
  const isCovered = useLayerStack((state) => topLayer(state) !== undefined);

  return (
    <PortalProvider>
      <ReachableView isReachable={!isCovered}>{children}</ReachableView>
      {entries.map((entry) => (
        <Alert key={entry.key} entry={entry} />
      ))}
      {/* Mounted anew each time: on iOS it then lies over the screens presented since. */}
      {hasLayers && (
        <WindowOverlay>
          <PortalHost name={LAYER_HOST} style={HOST_STYLE} />
        </WindowOverlay>
      )}
    </PortalProvider>
  );
}

function Alert({ entry }: { entry: ModalEntry }) {
  const { key, name, params, isClosing } = entry;
  const { isMounted, progress } = usePresence(!isClosing, FADE_MS, () => removeModalEntry(key));
  const safeArea = useSafeAreaInsets();
  const close = () => closeModalEntry(key);
  const dismiss = name === "DSModalStrict" ? ignore : close;

  if (!isMounted) return null;
  const [label = "", ...others] = [params.title, params.subtitle, params.body].filter(Boolean);
  return (
    <ModalLayer
      isLasting
      isActive={!isClosing}
      label={label}
      description={others.join("\n")}
      onRequestClose={dismiss}
    >
      <Backdrop progress={progress} onPress={dismiss} />
      <View
        style={[
          styles.place,
          { paddingTop: safeArea.top + EDGE_SPACE, paddingBottom: safeArea.bottom + EDGE_SPACE },
        ]}
      >
        <Card progress={progress}>
          <DSModal params={params} isOpen={() => isModalEntryOpen(key)} onRequestClose={close} />
        </Card>
      </View>
    </ModalLayer>
  );
}

function Card({ progress, children }: { progress: SharedValue<number>; children: ReactNode }) {
  const appear = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ scale: 0.94 + 0.06 * progress.get() }],
  }));
  return <Animated.View style={[styles.card, appear]}>{children}</Animated.View>;
}

function ignore(): void {}

const EDGE_SPACE = 16;

/** A plain object: the browser's host spreads it. */
const HOST_STYLE = { position: "absolute", top: 0, bottom: 0, left: 0, right: 0 } as const;

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: "center", justifyContent: "center", pointerEvents: "box-none" },
  card: { flexShrink: 1 },
});
