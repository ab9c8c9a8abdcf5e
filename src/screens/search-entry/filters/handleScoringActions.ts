/** What the filters of a search say about the guest. */
import type { SearchParams } from "@/constants/searchParams";
import type { ScoringAction } from "@/services/scoring/scoringActions";

import { toIds } from "./draft";

type Rows = readonly (readonly [id: number, action: ScoringAction])[];

// prettier-ignore
const BY_HOTEL_EQUIPMENT: Rows = [
  [14, "hasUsedRestaurant"], [15, "hasUsedBarCafe"], [2992, "hasUsedBreakfastEquipment"], [38, "hasVisitedGym"],
  [18, "hasVisitedTerrace"], [23, "hasUsedFreeParking"], [24, "hasUsedPaidParking"], [2948, "hasUsedNearbyParking"],
  [2990, "hasUsedLaundromat"], [2945, "hasUsedDryCleaning"], [2988, "hasUsedConciergeService"], [28, "hasUsedFreeWifi"],
  [27, "hasUsedPaidWifi"], [30, "hasUsedMeetingRoom"], [34, "hasUsedFilterIndoorPool"], [33, "hasUsedFilterOutdoorPool"],
  [29, "hasUsedBusinessCenter"], [2981, "hasVisitedRooftopBar"], [2982, "hasUsedFilterRooftopPool"],
  [41, "hasUsedFilterJacuzzi"], [2951, "hasUsedFilterSauna"], [2952, "hasUsedFilterHammam"], [39, "hasUsedFilterMassage"],
  [36, "hasUsedFilterBeautyCenter"], [2950, "hasUsedShuttle"], [2949, "hasUsedShuttle"], [35, "hasUsedFilterSpa"],
];

const BY_ADDON_CATEGORY: Rows = [
  [11, "hasUsedAddOnSparklingAlcohols"],
  [12, "hasUsedAddOnWine"],
  [15, "hasUsedAddOnFlowers"],
  [17, "hasUsedAddOnSwimmingPool"],
  [18, "hasUsedAddOnSpa"],
  [67, "hasUsedAddOnBathProduct"],
];

const BY_ROOM_AMENITY: Rows = [
  [11, "hasUsedFilterRoomWithBathtub"],
  [39, "hasUsedFilterBathtubJacuzzi"],
  [32, "hasUsedDesk"],
  [47, "hasUsedBreakfastEquipment"],
];

const BY_HOURS: Partial<Record<number, ScoringAction>> = {
  1: "hasUsedDurationOneOrTwo",
  2: "hasUsedDurationOneOrTwo",
  3: "hasUsedDurationThree",
};

/** `markAsDone` counts an action once a launch, however many filters lead to it. */
export function handleScoringActions(
  params: SearchParams,
  markAsDone: (action: ScoringAction) => void,
): void {
  const markChosen = (value: SearchParams["equipements"], rows: Rows) => {
    const ids = toIds(value);
    for (const [id, action] of rows) if (ids.includes(id)) markAsDone(action);
  };
  markChosen(params.equipements, BY_HOTEL_EQUIPMENT);
  markChosen(params.addonCategoryIds, BY_ADDON_CATEGORY);
  markChosen(params.assetEquipments, BY_ROOM_AMENITY);
  const byHours = BY_HOURS[Number(params.duration)];
  if (byHours) markAsDone(byHours);
  if (params.isPoolIncluded) markAsDone("hasUsedFilterPoolAccessIncluded");
  if (params.cashPaymentAccepted) markAsDone("hasUsedFilterPayInCash");
}
