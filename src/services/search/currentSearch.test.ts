import type { SearchParams } from "@/constants/searchParams";
import type { DevicePosition } from "@/platform/position/types";
import { useDebugStore } from "@/stores/useDebugStore";
import { useGeolocationStore } from "@/stores/useGeolocationStore";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

import { getCurrentSearch } from "./currentSearch";

const LONDON = "united-kingdom/london";
const here = { latitude: 48, longitude: 2 };
const day = { checkinDate: "2131-05-04", rating: [4] };

test.each<[string, SearchParams, DevicePosition | undefined, SearchParams]>([
  ["where the guest has searched", { placeId: "u05" }, here, { placeId: "u05" }],
  ["around a guest who has only chosen a day", {}, here, { centroid: [48, 2] }],
  ["in the market's city, when nobody knows where the guest is", {}, undefined, { placeSlug: LONDON }],
])("the search goes on %s", (_case, place, geolocation, expected) => {
  useDebugStore.setState({ remoteConfig: { searchPage: LONDON } });
  useGeolocationStore.setState({ geolocation });
  useSearchParamStore.setState({ searchParams: { ...day, ...place } });
  expect(getCurrentSearch()).toEqual({ ...day, ...expected });
});
