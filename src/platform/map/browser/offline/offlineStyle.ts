/**
 * A calm map that needs no network: land, water and borders of the whole world, and the cities that have hotels. The
 * coasts are coarse, so they fade before a city fills the screen; there the districts show where one is.
 */
import type { GeoJSONSource, Map, StyleSpecification } from "maplibre-gl";
import type { GeometryCollection, Topology } from "topojson-specification";

import { drawGrid, GRID, LABEL } from "./pictures";
import places from "./places.json";
import rivers from "./rivers.json";

const GROUND = "#F6F5F9";
const WATER = "#D3E4ED";
const BUILT = "#E3DFF0";
const BORDER = "#C3BDD6";

/** Zoom levels between which the coasts give way to the city. */
const [COAST_FADES, COAST_GONE] = [8.5, 10];

const point = (coordinates: number[], properties: object) => ({
  type: "Feature" as const,
  geometry: { type: "Point" as const, coordinates },
  properties,
});
const collect = <Item>(features: Item[]) => ({ type: "FeatureCollection" as const, features });

const cities = collect(
  places.map(({ name, at, hotels }) => point(at, { label: `${LABEL}|city|${name}`, order: -hotels })),
);

const districts = collect(
  places.flatMap((city) =>
    city.districts.map(([name, lon, lat, reach]) =>
      point([lon as number, lat as number], {
        label: `${LABEL}|district|${name}`,
        // The map's scale grows with the distance from the equator.
        size: ((reach as number) + 1100) / Math.cos(((lat as number) * Math.PI) / 180),
      }),
    ),
  ),
);

/** Cuts the corners off a line, twice as fine each time. */
function smooth(line: number[][], times: number): number[][] {
  if (times === 0) return line;
  const between = (from: number[], to: number[], part: number) =>
    from.map((value, axis) => value + (to[axis]! - value) * part);
  const cut = line
    .slice(1)
    .flatMap((to, index) => [between(line[index]!, to, 0.25), between(line[index]!, to, 0.75)]);
  return smooth([line[0]!, ...cut, line.at(-1)!], times - 1);
}

/** Pixels for a metre at the equator, at a zoom level. */
const scaleAt = (zoom: number) => (512 * 2 ** zoom) / 40_075_017;
const metres = (length: number | unknown[]) =>
  [
    "interpolate",
    ["exponential", 2],
    ["zoom"],
    ...[8, 20].flatMap((zoom) => [zoom, ["*", length, scaleAt(zoom)]]),
  ] as never;

export const offlineStyle: StyleSpecification = {
  version: 8,
  sources: {
    land: { type: "geojson", data: collect([]) },
    borders: { type: "geojson", data: collect([]) },
    rivers: {
      type: "geojson",
      data: { type: "MultiLineString", coordinates: rivers.coordinates.map((line) => smooth(line, 3)) },
    },
    districts: { type: "geojson", data: districts },
    cities: { type: "geojson", data: cities },
  },
  layers: [
    {
      id: "ground",
      type: "background",
      paint: {
        "background-color": ["interpolate", ["linear"], ["zoom"], COAST_FADES, WATER, COAST_GONE, GROUND],
      },
    },
    {
      id: "grid",
      type: "background",
      minzoom: COAST_GONE,
      paint: { "background-pattern": GRID },
    },
    { id: "land", type: "fill", source: "land", maxzoom: COAST_GONE, paint: { "fill-color": GROUND } },
    {
      id: "borders",
      type: "line",
      source: "borders",
      maxzoom: COAST_GONE,
      paint: {
        "line-color": BORDER,
        "line-width": ["interpolate", ["linear"], ["zoom"], 3, 0.6, 8, 1.4],
        "line-opacity": ["interpolate", ["linear"], ["zoom"], COAST_FADES, 1, COAST_GONE, 0],
      },
    },
    {
      id: "districts",
      type: "circle",
      source: "districts",
      minzoom: 7,
      paint: {
        "circle-color": BUILT,
        "circle-radius": metres(["get", "size"]),
        "circle-blur": 0.9,
        "circle-opacity": ["interpolate", ["linear"], ["zoom"], 7, 0, 9, 0.55],
      },
    },
    {
      id: "rivers",
      type: "line",
      source: "rivers",
      minzoom: 8,
      layout: { "line-cap": "round", "line-join": "round" },
      paint: { "line-color": WATER, "line-width": metres(210) },
    },
    {
      id: "district-names",
      type: "symbol",
      source: "districts",
      minzoom: 10,
      layout: { "icon-image": ["get", "label"], "icon-padding": 6 },
    },
    {
      id: "city-names",
      type: "symbol",
      source: "cities",
      maxzoom: 12,
      layout: { "icon-image": ["get", "label"], "icon-padding": 4, "symbol-sort-key": ["get", "order"] },
    },
  ],
};

/** Adds what the style can't hold itself; does nothing on a street map. */
export async function furnish(map: Map): Promise<void> {
  const land = map.getSource<GeoJSONSource>("land");
  const borders = map.getSource<GeoJSONSource>("borders");
  if (!land || !borders) return;
  const grid = drawGrid();
  map.addImage(GRID, grid.image, { pixelRatio: grid.pixelRatio });

  let isOpen = true;
  map.once("remove", () => (isOpen = false));
  // The shapes of the countries are big, and no city map shows them: nothing waits for them.
  const [{ feature, mesh }, atlas] = await Promise.all([
    import("topojson-client"),
    import("world-atlas/countries-50m.json"),
  ]);
  if (!isOpen) return;
  const topology = atlas.default as unknown as Topology<{ countries: GeometryCollection }>;
  const { countries } = topology.objects;
  land.setData(feature(topology, countries));
  borders.setData(mesh(topology, countries, (one, other) => one !== other));
}
