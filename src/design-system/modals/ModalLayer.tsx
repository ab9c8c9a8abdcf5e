import { useEffect, useEffectEvent, useId, type ReactNode } from "react";
import { Portal, usePortal } from "react-native-teleport";

import { addLayer, setLayerActive, topLayer, useLayerStack } from "./layerStack";
import { ReachableView } from "./ReachableView";
import { useHasSettled } from "./useHasSettled";

/** Where `ModalHost` draws the layers. */
export const LAYER_HOST = "layers";

/** The host exists only while a layer does, so a layer's content comes a moment after the layer. */
export function useIsLayerHostReady(): boolean {
  return usePortal(LAYER_HOST).isHostAvailable;
}

interface ModalLayerProps {
  children: ReactNode;
  /** The back button, Escape or the screen reader's gesture, while this layer is the topmost one. */
  onRequestClose: () => void;
  /** False while the layer goes away: what lies below is in charge again. */
  isActive?: boolean;
  /** A link to another screen closes every other layer: for what nobody may miss, or lose. */
  isLasting?: boolean;
  /** Name of the layer for screen readers. */
  label: string;
  /** What phones say after the name: all that a short layer tells. */
  description?: string;
}

/**
 * Draws its children over the whole window, above all screens and earlier layers. They keep the React contexts of the
 * place that this component stands in. Backdrop and animation are the children's own.
 */
export function ModalLayer({
  children,
  onRequestClose,
  isActive = true,
  isLasting = false,
  label,
  description,
}: ModalLayerProps) {
  const id = useId();
  const requestClose = useEffectEvent(onRequestClose);
  const isTop = useLayerStack((state) => topLayer(state)?.id === id);
  const isHostReady = useIsLayerHostReady();
  const hasSettled = useHasSettled(isHostReady);

  useEffect(() => addLayer(id, () => requestClose(), isLasting), [id, isLasting]);
  useEffect(() => setLayerActive(id, isActive), [id, isActive]);

  if (!isHostReady) return null;
  return (
    <Portal hostName={LAYER_HOST}>
      <ReachableView
        isDialog
        isReachable={isTop}
        takesTouches={isActive && hasSettled}
        label={label}
        description={description}
        onEscape={onRequestClose}
      >
        {children}
      </ReachableView>
    </Portal>
  );
}
