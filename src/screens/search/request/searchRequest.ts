/** The request of the map search. */
import type { SearchRequestDTO } from "@/api/schemas/search";
import type { SearchParams } from "@/constants/searchParams";
import { getUserCurrentTime } from "@/i18n/dates";
import type { DevicePosition } from "@/platform/position/types";
import {
  searchParamsToSearchRequestDTO,
  withFilterFlags,
  type FilterFlags,
} from "@/services/search/searchRequest";
import type { PlaceSortMethod, SortMethod } from "@/stores/useSortMethodStore";

const HOTELS_A_PAGE = 30;
/** The server compares no more of its versions. */
const VERSION_LENGTH = 7;

const CHOSEN_SORTS: readonly unknown[] = ["distanceAsc", "noteDesc", "priceAsc"];

/** The guest chose the order; otherwise it is by popularity, which the server decides. */
export const isSortChosen = ({ sort }: SearchParams): boolean => CHOSEN_SORTS.includes(sort);

interface SortMethods {
  sortMethodPlaceSlug: PlaceSortMethod[];
  sortMethodPlaceId: PlaceSortMethod[];
  sortMethodDynamic?: SortMethod;
}

/** How the server sorted this place before, so that it does so again. */
function getSortMethod(params: SearchParams, methods: SortMethods): SortMethod | undefined {
  const { placeSlug, placeId } = params;
  if (isSortChosen(params) || !(placeSlug || placeId)) return methods.sortMethodDynamic;
  return placeSlug
    ? methods.sortMethodPlaceSlug.find(({ place }) => place === placeSlug)
    : methods.sortMethodPlaceId.find(({ place }) => place === placeId);
}

/** Kept on the device as the server gave it: a number there must not end every search to come. */
const toShortVersion = (version: unknown): string => String(version).slice(0, VERSION_LENGTH);

interface RequestInputs extends FilterFlags {
  searchParams: SearchParams;
  position?: DevicePosition;
  sortMethods: SortMethods;
  now: Date;
}

export function toSearchRequest({
  searchParams,
  position,
  sortMethods,
  now,
  ...flags
}: RequestInputs): SearchRequestDTO {
  const method = getSortMethod(searchParams, sortMethods);
  // Beside an area, the market's place only says how its hotels are sorted by popularity.
  const isAreaAlone = isSortChosen(searchParams) && !!searchParams.boundingBox;
  const placeSlug = isAreaAlone ? undefined : searchParams.placeSlug;
  return {
    ...searchParamsToSearchRequestDTO(withFilterFlags({ ...searchParams, placeSlug }, flags)),
    userCurrentTime: getUserCurrentTime(searchParams, now),
    sort: isSortChosen(searchParams) ? (searchParams.sort ?? undefined) : method?.sort,
    sortMethodVersion: method?.sortMethodVersion && toShortVersion(method.sortMethodVersion),
    userLocation: position && !placeSlug ? [position.longitude, position.latitude] : undefined,
    features: undefined,
    page: 1,
    maxResult: HOTELS_A_PAGE,
  };
}
