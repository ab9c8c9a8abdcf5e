import { useEffect, useEffectEvent, useRef } from "react";

import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import type { ListHotelsOutput } from "@/api/schemas/search";
import { useScoring } from "@/hooks";
import type { HeldSearch } from "@/hooks/useHeldSearch";
import type { DevicePosition } from "@/platform/position/types";
import { withFilterFlags } from "@/services/search/searchRequest";
import { useActionSearchTagStore } from "@/stores/useActionSearchTagStore";
import { useLumivaleStore } from "@/stores/useLumivaleStore";
import { useMapPOI } from "@/stores/useMapPOI";
import { useSearchParamStore } from "@/stores/useSearchParamStore";
import { useWithoutOnlinePaymentStore } from "@/stores/useWithoutOnlinePaymentStore";

import type { SearchView } from "../searchHandles";
import { getLocationActions, rememberSortMethod } from "./afterAnswer";
import type { SearchOutcome } from "./searchOutcome";
import { toSearchResultsTag } from "./searchResultsTag";
import { getNewFilters } from "./trackedFilters";
import { decideView, hasSearchParamsChanged, type ViewMemory, type ViewStep } from "./viewDecision";

interface ResultHandlingInputs {
  search: HeldSearch;
  /** Of this very search. */
  outcome?: SearchOutcome;
  /** More is on its way. */
  isFetching: boolean;
  pages: readonly ListHotelsOutput[];
  /** All pages as one. */
  results?: ListHotelsOutput;
  view: SearchView;
  isScreenFocused: boolean;
  position?: DevicePosition;
  /** Keeps the selected hotel's card in the carousel; false when there is none any more. */
  keepSelected: () => boolean;
  /** The hotel that the guest chose since this search began. */
  getFreshSelection: () => number | undefined;
}

/** After each answer: first the view, which depends on what the guest did; then that is told and forgotten. */
export function useResultHandling(inputs: ResultHandlingInputs): void {
  const { search, outcome, pages, results } = inputs;
  const isSettled = outcome === "answered" && !inputs.isFetching;
  const memory = useRef({
    view: { isHandled: false } as ViewMemory,
    search: undefined as HeldSearch | undefined,
    params: useSearchParamStore.getState().searchParams,
    filters: getFilters(),
    /** Answered already: the record was written anew without asking for anything else. */
    pages: undefined as readonly ListHotelsOutput[] | undefined,
  });

  const handle = useEffectEvent(() => {
    if (!results) return;
    const past = memory.current;
    const isSameSearch = past.search === search;
    past.search = search;
    const { action, clearAction } = useActionSearchTagStore.getState();
    if (past.pages === pages) {
      clearAction();
      return;
    }
    const isAnsweredAgain = isSameSearch || past.pages?.[0] === pages[0];
    past.pages = pages;
    const { searchParams } = useSearchParamStore.getState();
    const hasSearchChanged = hasSearchParamsChanged(past.params, searchParams);
    past.params = searchParams;
    const { steps, memory: viewMemory } = decideView({
      ...describeView(inputs),
      memory: past.view,
      action,
      isAnsweredAgain,
      // A new answer in sight drops what was selected before it.
      isSelectionShown: (isAnsweredAgain || !inputs.isScreenFocused) && inputs.keepSelected(),
      hasSearchChanged,
    });
    past.view = viewMemory;
    for (const step of steps) take(step, inputs.view);

    clearAction();
    useSearchParamStore.setState({ aggregations: results.aggregations });
    // What the guest did while more was on its way for this search changed nothing, or there would be another.
    if (action && !isAnsweredAgain && typeof results.pagination?.total === "number") {
      const filters = getFilters();
      const newFilters = getNewFilters(past.filters, filters);
      past.filters = filters;
      const tag = { action, filters, results, pagesCount: pages.length, newFilters, now: new Date() };
      void createTaggingPlan().sendSearchResultsTag(() => toSearchResultsTag(tag));
    }
    rememberSortMethod(searchParams, results);
    const centroid = results.filtersData?.centroid;
    for (const done of getLocationActions(centroid, inputs.position, useMapPOI.getState().currentPOI)) {
      useScoring.getState().markScoringActionAsDone(done);
    }
  });
  useEffect(() => {
    if (isSettled) handle();
  }, [search, isSettled, pages]);

  const dropLastResults = useEffectEvent(() => {
    if (inputs.view.selected !== undefined) inputs.view.onResetViewState();
    // They may be another place's. After a failure the guest still needs them to choose by.
    if (outcome === "refused") useSearchParamStore.setState({ aggregations: undefined });
  });
  useEffect(() => {
    if (outcome === "refused" || outcome === "failed") dropLastResults();
  }, [search, outcome]);
}

function getFilters() {
  return withFilterFlags(useSearchParamStore.getState().searchParams, {
    isLumivaleFilterEnabled: useLumivaleStore.getState().isLumivaleFilterEnabled,
    isWithoutOnlinePaymentFilterEnabled:
      useWithoutOnlinePaymentStore.getState().isWithoutOnlinePaymentFilterEnabled,
  });
}

function describeView({ view, pages, isScreenFocused, ...selection }: ResultHandlingInputs) {
  const hotels = pages[0]?.hotels;
  const { selected } = view;
  return {
    viewState: view.viewState,
    isListExpanded: view.searchListRef.current?.isExpanded() ?? false,
    isScreenFocused,
    hasHotels: hotels && hotels.length > 0,
    hasSelection: selected !== undefined,
    isSelectionCurrent:
      selected !== undefined &&
      selected === selection.getFreshSelection() &&
      !!hotels?.some((hotel) => hotel.id === selected),
  };
}

function take(step: ViewStep, view: SearchView): void {
  const scrollToTop = () => view.searchListRef.current?.scrollToTop();
  switch (step) {
    case "showMap":
      return view.switchToMapList();
    case "showMapAndLowerList":
      return view.switchToMapList(true);
    case "raiseList":
      return view.switchToListImmediate();
    case "resetView":
      return view.onResetViewState();
    case "trackSwitchToMap":
      return view.trackSearchSwitch("automatic");
    case "scrollToTop":
      return scrollToTop();
    case "scrollToTopNextFrame":
      requestAnimationFrame(scrollToTop);
  }
}
