import { listMapPlaces } from "../../../../scripts/mapPlaces";
import places from "./offline/places.json";
import { watchFingers } from "./watchFingers";

test("names the cities that have hotels; otherwise run scripts/mapPlaces.ts", () => {
  expect(places).toEqual(listMapPlaces());
});

describe("a finger is", () => {
  const element = document.createElement("div");
  const fire = (target: EventTarget, type: string, fields: object = {}) =>
    target.dispatchEvent(Object.assign(new Event(type), fields));
  let log: string[];
  let stop: () => void;
  beforeEach(() => {
    jest.useFakeTimers();
    log = [];
    stop = watchFingers(element, {
      onTouchStart: () => log.push("start"),
      onTouchEnd: () => log.push("end"),
    });
  });
  afterEach(() => {
    stop();
    jest.useRealTimers();
  });

  test("a pointer, wherever it is lifted; several count as one touch", () => {
    fire(element, "pointerdown", { pointerId: 1 });
    fire(element, "pointerdown", { pointerId: 2 });
    fire(window, "pointerup", { pointerId: 1 });
    expect(log).toEqual(["start"]);
    fire(window, "pointercancel", { pointerId: 2 });
    expect(log).toEqual(["start", "end"]);
  });

  test("a wheel, until it rests", () => {
    fire(element, "wheel");
    jest.advanceTimersByTime(100);
    fire(element, "wheel");
    jest.advanceTimersByTime(100);
    expect(log).toEqual(["start"]);
    jest.advanceTimersByTime(50);
    expect(log).toEqual(["start", "end"]);
  });

  test("a key that moves the map, also when the window is left with the key held", () => {
    fire(element, "keydown", { key: "Tab" });
    fire(element, "keydown", { key: "ArrowUp" });
    fire(element, "keydown", { key: "ArrowUp" });
    fire(window, "blur");
    expect(log).toEqual(["start", "end"]);
  });
});
