import type { FavoriteDTO } from "@/api/schemas/favorites";

import { getShownFavorites } from "./shownFavorites";

const page = (...ids: number[]) => ({ hotels: ids.map((id) => ({ id }) as FavoriteDTO) });

test.each([
  ["nothing is loaded", undefined, [1], []],
  ["a heart was emptied", [page(1, 2), page(3)], [3, 1], [1, 3]],
  ["a hotel has moved to the page before", [page(1, 2), page(2, 3)], [1, 2, 2, 3], [1, 2, 3]],
])("shows the loaded hotels with a full heart, once: %s", (_, pages, hearts, expected) => {
  expect(getShownFavorites(pages, hearts).map(({ id }) => id)).toEqual(expected);
});
