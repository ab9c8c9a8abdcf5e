/** Whether a new answer is met by the list or by the map: it depends on what the guest did to get it. */
import { hashKey } from "@tanstack/react-query";

import type { SearchParams } from "@/constants/searchParams";
import type { SearchActionTag } from "@/stores/useActionSearchTagStore";

import type { ViewState } from "../searchHandles";

export type ViewStep =
  | "showMap"
  | "showMapAndLowerList"
  | "raiseList"
  | "scrollToTop"
  /** Once the new rows are drawn. */
  | "scrollToTopNextFrame"
  | "trackSwitchToMap"
  | "resetView";

/** By value; an absent field is no field. */
export const hasSearchParamsChanged = (previous: SearchParams, current: SearchParams): boolean =>
  hashKey([previous]) !== hashKey([current]);

interface ExpandedListInputs {
  action?: SearchActionTag;
  isListExpanded: boolean;
  isScreenFocused: boolean;
  hasSearchChanged: boolean;
}

const READ_ON: readonly SearchActionTag[] = ["date_change", "apply_filters", "top_filter"];

/** A guest who reads the full list goes on reading after a change of day or filters. */
export function shouldKeepListExpanded(inputs: ExpandedListInputs): boolean {
  const { action, isListExpanded, isScreenFocused, hasSearchChanged } = inputs;
  if (!isListExpanded) return false;
  if (!isScreenFocused) return action === "apply_filters" && hasSearchChanged;
  // Without either, a filter that stands beside the search was switched on the way here.
  return action ? READ_ON.includes(action) : !hasSearchChanged;
}

/** What the screen remembers from one answer to the next. */
export interface ViewMemory {
  /** An answer has been met on this screen. */
  isHandled: boolean;
}

export interface ViewInputs extends ExpandedListInputs {
  memory: ViewMemory;
  /** By this very search: a further page has come, or the same hotels anew after a while. */
  isAnsweredAgain: boolean;
  viewState: ViewState;
  /** The answer's first page has hotels; absent when it has no list at all. */
  hasHotels?: boolean;
  hasSelection: boolean;
  /** The carousel has the selected hotel's card. */
  isSelectionShown: boolean;
  /** The selected hotel was tapped while this search ran, and is among its results. */
  isSelectionCurrent: boolean;
}

export interface ViewDecision {
  steps: ViewStep[];
  memory: ViewMemory;
}

export function decideView(inputs: ViewInputs): ViewDecision {
  const { memory, isScreenFocused } = inputs;
  // A card of another hotel would stand in its place, also once the guest is back from another screen.
  const isSelectionLost = inputs.hasSelection && !inputs.isSelectionShown;
  if (isSelectionLost && (inputs.isAnsweredAgain || !isScreenFocused))
    return { steps: ["resetView"], memory };
  if (inputs.isAnsweredAgain) return { steps: [], memory };
  const isListExpanded = memory.isHandled && inputs.isListExpanded;
  const isListKept = shouldKeepListExpanded({ ...inputs, isListExpanded });

  if (!isScreenFocused) return { steps: isListKept ? keepList(inputs) : [], memory };
  return { steps: isListKept ? keepList(inputs) : chooseView(inputs), memory: { isHandled: true } };
}

const keepList = ({ hasHotels, viewState }: ViewInputs): ViewStep[] =>
  hasHotels || !viewState ? ["showMap", "scrollToTopNextFrame"] : ["scrollToTopNextFrame"];

function chooseView({ memory, viewState, hasHotels, ...selection }: ViewInputs): ViewStep[] {
  const { isHandled } = memory;
  if (isHandled && viewState === "list" && hasHotels) {
    return ["showMapAndLowerList", "trackSwitchToMap", "scrollToTop"];
  }
  if (isHandled && !viewState) {
    return hasHotels
      ? ["showMap", "trackSwitchToMap", "scrollToTop"]
      : ["scrollToTop", "showMapAndLowerList", "trackSwitchToMap"];
  }
  if (!isHandled && viewState === "mapList") {
    return hasHotels ? ["showMap", "trackSwitchToMap", "scrollToTop"] : ["raiseList", "scrollToTop"];
  }
  if (viewState && hasHotels === undefined) return ["raiseList", "scrollToTop"];
  if (!isHandled) return [];
  if (selection.hasSelection) return selection.isSelectionCurrent ? [] : ["resetView"];
  return hasHotels ? ["scrollToTop", "showMapAndLowerList", "trackSwitchToMap"] : [];
}
