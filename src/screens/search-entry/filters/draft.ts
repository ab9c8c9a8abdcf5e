/** The filters as the guest changes them, until they are applied or dropped. */
import { createContext, use } from "react";
import { createStore, useStore, type StoreApi } from "zustand";

import { paramToArray, type SearchParams } from "@/constants/searchParams";
import {
  searchParamsReducer,
  withPlaceOf,
  type SearchParamsAction,
} from "@/services/search/searchParamsReducer";
import { hasPlace } from "@/services/search/searchRequest";

import { getShownPrices, toPriceFilter, type PriceRange, type Prices } from "./priceRules";

export interface FilterDraft {
  params: SearchParams;
  /** Of the hotels that the filters would find; absent until a first count has come. */
  priceRange?: PriceRange;
  /** The other filters leave no hotel, so that no price brings one back. */
  arePricesLocked: boolean;
  /** Typed into a price field that the guest hasn't left yet. */
  typedPrices: Prices;
}

export type DraftStore = StoreApi<FilterDraft>;

export const createDraft = (params: SearchParams): DraftStore =>
  createStore<FilterDraft>(() => ({ params, arePricesLocked: false, typedPrices: {} }));

export function updateDraft<Name extends keyof SearchParams>(
  draft: DraftStore,
  name: Name,
  value: SearchParams[Name],
): void {
  const action = { type: "updateParams", name, value } as SearchParamsAction;
  draft.setState(({ params }) => ({ params: searchParamsReducer(params, action) }));
}

export const clearDraft = (draft: DraftStore): void =>
  draft.setState(({ params }) => ({
    params: searchParamsReducer(params, { type: "clearFilters" }),
    typedPrices: {},
  }));

/** The area to which a guest has moved the map is searched a moment later, when the filters may be open already. */
export const moveDraft = (draft: DraftStore, search: SearchParams): void =>
  draft.setState(({ params }) => (hasPlace(search) ? { params: withPlaceOf(params, search) } : {}));

/** A price that the guest hasn't touched stays: it may lie outside of what the hotels cost by now. */
const withPrices = (params: SearchParams, changed: Prices, range: PriceRange): SearchParams =>
  Object.keys(changed).length > 0 ? { ...params, ...toPriceFilter(changed, range), currentPage: 0 } : params;

/** The slider tells both prices, whichever was moved. */
export const setDraftPrices = (draft: DraftStore, { lower, upper }: Prices): void =>
  draft.setState(({ params, priceRange }) => {
    if (!priceRange) return { typedPrices: {} };
    const before = getShownPrices(params, {}, priceRange);
    const changed = {
      ...(lower !== before.lower && { lower }),
      ...(upper !== before.upper && { upper }),
    };
    return { params: withPrices(params, changed, priceRange), typedPrices: {} };
  });

/** The search that the draft stands for. A price that was typed and not confirmed counts. */
export const finishDraft = ({ params, typedPrices, priceRange }: FilterDraft): SearchParams =>
  priceRange ? withPrices(params, typedPrices, priceRange) : params;

/** Without hotels the range is nothing to nothing: the one before stays. An equal one redraws nothing. */
export const setPriceRange = (draft: DraftStore, next: PriceRange): void =>
  draft.setState(({ priceRange }) => {
    const isEqual = priceRange?.min === next.min && priceRange.max === next.max;
    const arePricesLocked = next.max === 0;
    return arePricesLocked || isEqual ? { arePricesLocked } : { arePricesLocked, priceRange: next };
  });

export const confirmTypedPrices = (draft: DraftStore): void =>
  draft.setState((state) => ({ params: finishDraft(state), typedPrices: {} }));

export const DraftContext = createContext<DraftStore | null>(null);

export function useDraftStore(): DraftStore {
  const draft = use(DraftContext);
  if (!draft) throw new Error("No filter screen around");
  return draft;
}

/** Each control reads its own part of the draft, so that a change redraws no other one. */
export const useDraft = <Part>(select: (state: FilterDraft) => Part): Part =>
  useStore(useDraftStore(), select);

export function useFilter<Name extends keyof SearchParams>(name: Name) {
  const draft = useDraftStore();
  const value = useStore(draft, ({ params }) => params[name]);
  return [value, (next: SearchParams[Name]) => updateDraft(draft, name, next)] as const;
}

type ListName =
  | "rating"
  | "superFilterIds"
  | "equipements"
  | "assetEquipments"
  | "addonCategoryIds"
  | "amenitiesAccessIncludedGroupIds";

/** The chosen ids of a filter with several; a link may have brought a single one, as text. */
export function useFilterIds(name: ListName) {
  const [value, setValue] = useFilter(name);
  return [toIds(value), (ids: number[]) => setValue(ids)] as const;
}

export const toIds = (value: SearchParams[ListName]): number[] =>
  (paramToArray<number | string>(value) ?? []).map(Number);
