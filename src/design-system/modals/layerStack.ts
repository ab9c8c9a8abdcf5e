/**
 * What lies above the screens, lowest first: alerts, sheets, full-page modals and lists. The topmost one gets the
 * back button (Escape in a browser), and screen readers and the keyboard stay inside it.
 */
import { create } from "zustand";

import { subscribeToBack } from "./backPresses";
import { rememberFocus } from "./keyboardFocus";

interface Layer {
  id: string;
  /** False while it goes away: it is still seen, but no longer in charge. */
  isActive: boolean;
  requestClose: () => void;
}

export const useLayerStack = create<{ layers: Layer[] }>(() => ({ layers: [] }));

export function topLayer({ layers }: { layers: Layer[] }): Layer | undefined {
  return layers.findLast((layer) => layer.isActive);
}

/** Returns the removal. */
export function addLayer(id: string, requestClose: () => void): () => void {
  const returnFocus = rememberFocus();
  useLayerStack.setState(({ layers }) => ({ layers: [...layers, { id, isActive: true, requestClose }] }));
  // One subscription for each layer: the system asks the newest subscriber first, so a screen that subscribed
  // meanwhile doesn't take the press from a layer that opened after it.
  const unsubscribe = subscribeToBack(() => {
    const top = topLayer(useLayerStack.getState());
    top?.requestClose();
    return top !== undefined;
  });
  return () => {
    unsubscribe();
    useLayerStack.setState(({ layers }) => ({ layers: layers.filter((layer) => layer.id !== id) }));
    returnFocus();
  };
}

export function setLayerActive(id: string, isActive: boolean): void {
  useLayerStack.setState(({ layers }) => ({
    layers: layers.map((layer) => (layer.id === id ? { ...layer, isActive } : layer)),
  }));
}
