import type { HotelMarkerDTO } from "@/api/schemas/search";

import {
  distanceBetweenHotelAndPOI,
  distanceFromCoords,
  getMapMovementFromBoundingBoxes,
} from "./mapGeometry";
import {
  areSameClusters,
  createClusterIndex,
  getClusters,
  loadClusterMarkers,
  type MapBox,
} from "./markerClusters";

/** A point that lies so many metres north of the equator's origin. */
const north = (metres: number) => ({ lon: 0, lat: ((metres / 6_371_008.8) * 180) / Math.PI });

test.each([
  [850, "FR", "850 m"],
  [999.6, "FR", "1000 m"],
  [1000.1, "FR", "1 km"],
  [1049, "FR", "1 km"],
  [1051, undefined, "1.1 km"],
  [1000, "US", "0.62 mi"],
])("%s m in %s read %s", (metres, country, text) => {
  expect(distanceBetweenHotelAndPOI(north(metres), [0, 0], country)).toBe(text);
});

test("a distance needs both ends", () => {
  expect(distanceBetweenHotelAndPOI(undefined, [0, 0], "FR")).toBeUndefined();
  expect(distanceFromCoords(north(1), undefined)).toBeUndefined();
  expect(distanceFromCoords({ lat: 51.5074, lon: -0.1278 }, { latitude: 48.8566, longitude: 2.3522 })).toBe(
    343.56,
  );
});

test.each([
  ["the same area", [3, 49, 2, 48], undefined],
  ["an area inside", [2.8, 48.8, 2.2, 48.2], "zoom_in"],
  ["an area around", [4, 49, 2, 47], "zoom_out"],
  ["a pan", [3.1, 49, 2.1, 48], "map_move"],
  ["a pan with a zoom", [3.2, 48.9, 2.8, 48.5], "map_move"],
])("from one area to %s", (_, next, movement) => {
  expect(getMapMovementFromBoundingBoxes([3, 49, 2, 48], next as [number, number, number, number])).toBe(
    movement,
  );
});

describe("clusters", () => {
  const euros = (amount: number) => ({ amount: amount * 100, subunitDivisor: 100, currency: "EUR" });
  const markers = (count: number, firstPrice: number) =>
    Array.from({ length: count }, (_, index) => {
      const prices = { minimumPrice: euros(firstPrice + index), minimumPriceWithoutBookingFees: euros(1) };
      return { id: index, type: "default", position: { lon: 2.35, lat: 48.85 }, ...prices } as HotelMarkerDTO;
    });
  const world: MapBox = [-180, -85, 180, 85];

  function cluster(list: HotelMarkerDTO[], zoom: number, selectedId?: number) {
    const index = createClusterIndex();
    loadClusterMarkers(index, list, selectedId, false);
    return getClusters(index, world, zoom);
  }

  test("joins ten hotels but not nine, below zoom 14", () => {
    expect(cluster(markers(9, 50), 13.9)).toHaveLength(9);
    expect(cluster(markers(10, 50), 13.9)).toHaveLength(1);
    expect(cluster(markers(10, 50), 14)).toHaveLength(10);
  });

  test("names the number of hotels and the lowest price, and knows the selected hotel", () => {
    const [joined] = cluster(markers(12, 49), 5, 7);
    expect(joined!.properties).toMatchObject({ clusterLabel: "12 hotels\nfrom €49", selected: true });
  });

  test("differ when a label does, even at the same number", () => {
    expect(areSameClusters(cluster(markers(12, 49), 5), cluster(markers(12, 49), 5))).toBe(true);
    expect(areSameClusters(cluster(markers(12, 49), 5), cluster(markers(12, 48), 5))).toBe(false);
  });
});
