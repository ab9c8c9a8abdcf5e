import type { PhotoDTO } from "@/api/schemas/values";
import type { ScoringAction } from "@/services/scoring/scoringActions";

const ACTIONS: Readonly<Record<string, ScoringAction>> = {
  pool: "hasViewedPhotoFlaggedAsPoolMoreThan2Seconds",
  terrace: "hasViewedPhotoFlaggedAsTerraceMoreThan2Seconds",
  restaurant: "hasViewedPhotoFlaggedAsRestaurantOrBarMoreThan2Seconds",
  bar: "hasViewedPhotoFlaggedAsRestaurantOrBarMoreThan2Seconds",
  hammam: "hasViewedPhotoFlaggedAsHammamMoreThan2Seconds",
  jacuzzi: "hasViewedPhotoFlaggedAsJacuzziMoreThan2Seconds",
  sauna: "hasViewedPhotoFlaggedAsSaunaMoreThan2Seconds",
  massage: "hasViewedPhotoFlaggedAsMassageMoreThan2Seconds",
};

/** What it says of a guest to look at a photo for a while. */
export function getScoringActions({ tags }: Pick<PhotoDTO, "tags">): ScoringAction[] {
  const names = (tags ?? []).map((tag) => tag?.name?.toLowerCase());
  const actions = Object.keys(ACTIONS).filter((name) => names.includes(name));
  return [...new Set(actions.map((name) => ACTIONS[name]!))];
}
