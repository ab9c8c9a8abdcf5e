/** The sort methods that the server named, by place, to be asked for again. Kept on the device. */
import { createPersistedStore } from "./persistedStore";
import { isRecord } from "./soundValue";

export type SortMethodKind = "placeId" | "placeSlug";

export interface SortMethod {
  sort?: string;
  sortMethodVersion?: string;
}

export interface PlaceSortMethod extends SortMethod {
  place: string;
}

interface SortMethodState {
  sortMethodPlaceId: PlaceSortMethod[];
  sortMethodPlaceSlug: PlaceSortMethod[];
  /** For searches without a remembered place. */
  sortMethodDynamic?: SortMethod;
  getMethodPlace: (kind: SortMethodKind, place: string) => PlaceSortMethod | undefined;
  createOrUpdateSortMethod: (kind: SortMethodKind, method: PlaceSortMethod) => void;
  createSortMethodDynamic: (sort?: string, sortMethodVersion?: string) => void;
}

const MOST_PLACES = 100;
const LISTS = { placeId: "sortMethodPlaceId", placeSlug: "sortMethodPlaceSlug" } as const;

/** A known place keeps its position, so the one dropped is the one learnt longest ago. */
function remember(methods: PlaceSortMethod[], { place, sort, sortMethodVersion }: PlaceSortMethod) {
  const method = { place, sort, sortMethodVersion };
  if (!methods.some((known) => known.place === place)) return [...methods, method].slice(-MOST_PLACES);
  if (sort === undefined) return methods.filter((known) => known.place !== place);
  return methods.map((known) => (known.place === place ? method : known));
}

export const useSortMethodStore = createPersistedStore<SortMethodState>(
  {
    name: "sortMethodStore",
    version: 0,
    accept: ({ sortMethodDynamic }) => (isRecord(sortMethodDynamic) ? { sortMethodDynamic } : {}),
  },
  (set, get) => ({
    sortMethodPlaceId: [],
    sortMethodPlaceSlug: [],
    sortMethodDynamic: undefined,
    getMethodPlace: (kind, place) => get()[LISTS[kind]].find((method) => method.place === place),
    createOrUpdateSortMethod: (kind, method) =>
      set((state) => ({ [LISTS[kind]]: remember(state[LISTS[kind]], method) })),
    createSortMethodDynamic: (sort, sortMethodVersion) =>
      set({ sortMethodDynamic: { sort, sortMethodVersion } }),
  }),
);
