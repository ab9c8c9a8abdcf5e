/** What the app learns from an answer, beside the hotels that it shows. */
import type { ListHotelsOutput } from "@/api/schemas/search";
import type { SearchParams } from "@/constants/searchParams";
import type { DevicePosition } from "@/platform/position/types";
import type { ScoringAction } from "@/services/scoring/scoringActions";
import { distanceFromCoords } from "@/services/search/mapGeometry";
import type { MapPOI } from "@/stores/useMapPOI";
import { useSortMethodStore } from "@/stores/useSortMethodStore";

/** The server's order is asked for again when the guest comes back to the place. */
export function rememberSortMethod(params: SearchParams, results: ListHotelsOutput): void {
  const { sortMethod: sort, sortMethodVersion, isSearchPageStatic } = results;
  if (!sortMethodVersion) return;
  const { createOrUpdateSortMethod, createSortMethodDynamic } = useSortMethodStore.getState();
  if (!isSearchPageStatic) return createSortMethodDynamic(sort, sortMethodVersion);
  const { placeSlug, placeId } = params;
  createOrUpdateSortMethod(placeSlug ? "placeSlug" : "placeId", {
    place: placeSlug || placeId || "",
    sort,
    sortMethodVersion,
  });
}

/** What the place searched, seen from where the guest is, says about the stay. */
export function getLocationActions(
  centroid: { lat: number; lng: number } | undefined,
  position: DevicePosition | undefined,
  poi: MapPOI | undefined,
): ScoringAction[] {
  if (!position || !centroid || !poi) return [];
  const kilometres = distanceFromCoords({ lat: centroid.lat, lon: centroid.lng }, position) ?? 0;
  const actions: ScoringAction[] = [];
  if ((kilometres <= 1 && poi.type === "address") || poi.type === "subway") {
    actions.push("hasSearchedNearLocationUnder1km");
  }
  if (kilometres >= 100 && (poi.type === "airport" || poi.type === "trainstation")) {
    actions.push("hasSearchedFarLocationOver100km");
  }
  return actions;
}
