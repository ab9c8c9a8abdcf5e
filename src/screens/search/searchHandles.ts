/** How the list, the map and the handling of results reach each other. */
import type { RefObject } from "react";

/** The list's sheet. */
export interface SearchListHandle {
  /** Raises it to half the screen, with a screen reader to all of it, and scrolls the list to its top, in sight of the guest. */
  open: () => void;
  /** Lowers it; unlike the guest's own drag, this isn't reported. */
  close: () => void;
  /** At once. */
  scrollToTop: () => void;
  /** It fills the screen. */
  isExpanded: () => boolean;
}

/** The raised list, the map with the list lowered, or neither after the guest let go of both. */
export type ViewState = "list" | "mapList" | undefined;

/** Which of them the guest looks at, and which hotel is chosen. */
export interface SearchView {
  viewState: ViewState;
  selected?: number;
  searchListRef: RefObject<SearchListHandle | null>;
  switchToMapList: (isListLowered?: boolean) => void;
  switchToListImmediate: () => void;
  onResetViewState: () => void;
  trackSearchSwitch: (mode: string) => void;
}
