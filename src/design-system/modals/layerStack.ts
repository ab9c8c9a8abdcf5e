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
  /** Stays when a link leads to another screen. */
  isLasting: boolean;
  requestClose: () => void;
}

export const useLayerStack = create<{ layers: Layer[] }>(() => ({ layers: [] }));

export function topLayer({ layers }: { layers: Layer[] }): Layer | undefined {
  return layers.findLast((layer) => layer.isActive);
}

interface Sheet {
  isOpen: boolean;
  /** One of the router's own, which lies among the screens and not over them. */
  isScreen: boolean;
  requestClose: () => void;
}

/** Those of another kit, which lie under all layers. */
export const useSheets = create<{ sheets: Sheet[] }>(() => ({ sheets: [] }));

export const isSheetOpen = ({ sheets }: { sheets: Sheet[] }): boolean =>
  sheets.some(({ isOpen, isScreen }) => isOpen && !isScreen);

/** Returns the removal. */
export function addSheet(requestClose: () => void, isOpen: boolean, isScreen = false): () => void {
  const added = { requestClose, isOpen, isScreen };
  useSheets.setState(({ sheets }) => ({ sheets: [...sheets, added] }));
  return () => useSheets.setState(({ sheets }) => ({ sheets: sheets.filter((sheet) => sheet !== added) }));
}

/** Whether anything lies over the screens. */
export const isAnythingOpen = (): boolean =>
  topLayer(useLayerStack.getState()) !== undefined ||
  useSheets.getState().sheets.some(({ isOpen }) => isOpen);

/** Before a link's screen is shown: what earlier screens opened over themselves goes, as by the back button. */
export function closeLayers(): void {
  const { layers } = useLayerStack.getState();
  const closing = layers.filter(({ isActive, isLasting }) => isActive && !isLasting);
  // The topmost one first.
  for (const { requestClose } of closing.reverse()) requestClose();
  for (const { requestClose } of useSheets.getState().sheets) requestClose();
}

/** Returns the removal. */
export function addLayer(id: string, requestClose: () => void, isLasting = false): () => void {
  const returnFocus = rememberFocus();
  useLayerStack.setState(({ layers }) => ({
    layers: [...layers, { id, isActive: true, isLasting, requestClose }],
  }));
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
