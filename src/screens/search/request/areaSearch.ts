/** A search of the area that the map shows. */
import type { BoundingBox } from "@/constants/searchParams";
import type { MapBounds } from "@/platform/map/types";
import { changeSearch } from "@/services/search/changeSearch";
import { getMapMovementFromBoundingBoxes } from "@/services/search/mapGeometry";
import { searchParamsReducer } from "@/services/search/searchParamsReducer";
import { isBoundingBox } from "@/services/search/searchRequest";
import { useSearchParamStore } from "@/stores/useSearchParamStore";
import { useSearchPlaceSlugStore } from "@/stores/useSearchPlaceSlugStore";

import { isSortChosen } from "./searchRequest";

/** Parts of the map's height that header and sheet cover. */
const COVERED_TOP = 0.2;
const COVERED_BOTTOM = 0.15;

export function toSearchBox([[east, north], [west, south]]: MapBounds): BoundingBox {
  const span = Math.abs(north - south);
  return [east, north - COVERED_TOP * span, west, south + COVERED_BOTTOM * span];
}

export function searchArea(bounds: MapBounds): void {
  const { searchParams } = useSearchParamStore.getState();
  const box = toSearchBox(bounds);
  const previous = searchParams.boundingBox;
  // A link may have brought a box of any form.
  const movement = isBoundingBox(previous) ? getMapMovementFromBoundingBoxes(previous, box) : undefined;
  // By popularity, the area is sorted as the market's own search page is.
  const { searchPlaceSlug } = useSearchPlaceSlugStore.getState();
  const placeSlug = isSortChosen(searchParams) ? undefined : (searchPlaceSlug ?? undefined);
  changeSearch(movement, (params) =>
    searchParamsReducer(params, { type: "updateParams", name: "boundingBox", value: box }, placeSlug),
  );
}
