import { MAP_AT_START, moveOn, type MapEvent, type MapOrder } from "./mapMotion";

/** The map shows 0.1° each way around its centre. */
const camera = (longitude: number, zoom = 12): MapEvent => ({
  type: "cameraChanged",
  camera: {
    center: [longitude, 48],
    zoom,
    bounds: [
      [longitude + 0.1, 48.1],
      [longitude - 0.1, 47.9],
    ],
  },
});
const answer = (longitude: number): MapEvent => ({
  type: "answered",
  box: { ne: [longitude + 1, 49], sw: [longitude, 48] },
});
const fit = (longitude: number): MapOrder => ({
  fit: [
    [longitude + 1, 49],
    [longitude, 48],
  ],
});
const touch: MapEvent = { type: "touchStarted" };
const lift: MapEvent = { type: "touchEnded" };
const settle: MapEvent = { type: "settled" };
const press: MapEvent = { type: "markerPressed" };
const name: MapEvent = { type: "areaNamed" };
const search: MapEvent = { type: "searchChanged" };
const cover: MapEvent = { type: "blurred" };
const uncover: MapEvent = { type: "focused" };
const load: MapEvent = { type: "loaded", hasPosition: false };
const ready = [uncover, load, camera(2)];
/** The guest drags the map, and its new area is searched. */
const drag = [touch, camera(2.05), lift, settle, name, search];
const DRAGGED: MapOrder[] = ["stopWaiting", "cancelSearches", "resetView", "waitUntilSettled", "searchArea"];

function run(events: MapEvent[]): MapOrder[] {
  let motion = MAP_AT_START;
  return events.flatMap((event) => {
    const [next, orders] = moveOn(motion, event);
    motion = next;
    return orders;
  });
}

test.each<[string, MapEvent[], MapOrder[]]>([
  ["a drag searches its area once the map rests", drag, DRAGGED],
  [
    "a fling: the map glides on after the finger has left",
    [touch, camera(2.05), lift, camera(2.06), camera(2.07), settle],
    [
      "stopWaiting",
      "cancelSearches",
      "resetView",
      "waitUntilSettled",
      "waitUntilSettled",
      "waitUntilSettled",
      "searchArea",
    ],
  ],
  ["a zoom by hand", [touch, camera(2, 12.11), lift], DRAGGED.slice(0, -1)],
  ["a tap that trembles", [touch, camera(2.005, 12.1), lift, camera(2.02)], ["stopWaiting"]],
  [
    "a touch before the map rests puts the search off, also when it moves nothing",
    [touch, camera(2.05), lift, touch, lift, settle],
    [...DRAGGED.slice(0, -1), "stopWaiting", "waitUntilSettled", "searchArea"],
  ],
  [
    "a marker pressed before the map rests puts the search off until the next touch",
    [touch, camera(2.05), lift, press, settle, touch, lift, settle],
    [...DRAGGED.slice(0, -1), "stopWaiting", "stopWaiting", "waitUntilSettled", "searchArea"],
  ],
  [
    "a marker pressed on a map that rests changes nothing",
    [touch, lift, press, touch, lift],
    ["stopWaiting", "stopWaiting"],
  ],
  [
    "another search makes the one put off needless",
    [touch, camera(2.05), lift, press, search, answer(7), touch, lift],
    [...DRAGGED.slice(0, -1), "stopWaiting", fit(7), "stopWaiting"],
  ],
  [
    "without a place, the area in view is searched",
    [{ type: "placeMissing" }, name, search, answer(7)],
    ["searchArea"],
  ],
  ["the system's own moves search nothing", [camera(5), camera(9, 3)], []],

  ["results are shown", [search, answer(7)], [fit(7)]],
  ["results of the area searched leave the camera", [...drag, answer(2)], DRAGGED],
  ["after the area, the next search is shown", [...drag, answer(2), search, answer(7)], [...DRAGGED, fit(7)]],
  ["an area search without an answer leaves no trace", [...drag, search, answer(7)], [...DRAGGED, fit(7)]],
  [
    "a map that can't name its area leaves no trace",
    [touch, camera(2.05), lift, settle, search, answer(7)],
    [...DRAGGED, fit(7)],
  ],
  ["results under another screen wait for the map", [cover, answer(7), answer(8), uncover], [fit(8)]],
  ["results during a tap wait for the finger", [touch, answer(7), lift], ["stopWaiting", fit(7)]],
  ["results after a drag are overtaken", [touch, camera(2.05), answer(7), lift], DRAGGED.slice(0, -1)],
  [
    "a single hotel keeps its surroundings",
    [{ type: "answered", box: { ne: [2, 48], sw: [2, 48] } }],
    [
      {
        fit: [
          [2, 48.01],
          [2, 47.99],
        ],
      },
    ],
  ],
])("%s", (_case, events, orders) => {
  expect(run([...ready, ...events])).toEqual(orders);
});

test.each<[string, MapEvent[], MapOrder[]]>([
  ["where the guest is", [uncover, answer(7), { type: "loaded", hasPosition: true }], ["showPosition"]],
  ["results that were there first", [uncover, answer(7), load], [fit(7)]],
  [
    "the first results, also when the guest moved it before",
    [uncover, touch, camera(2), camera(3), lift, settle, load, answer(7)],
    [...DRAGGED.slice(0, -1), fit(7)],
  ],
])("a loaded map shows %s", (_case, events, orders) => {
  expect(run(events)).toEqual(orders);
});
