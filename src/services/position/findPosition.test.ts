import { position } from "@/platform/position";

import { findPositionNow } from "./findPosition";

const here = { latitude: 48.85, longitude: 2.35 };
const lyon = { latitude: 45.76, longitude: 4.84 };
const minutes = 60_000;

const device = {
  getLastKnown: jest.spyOn(position, "getLastKnown"),
  getCurrent: jest.spyOn(position, "getCurrent"),
  switchOn: jest.spyOn(position, "switchOn"),
};

/** The device was in Lyon so long ago. */
const wasInLyon = (age: number) =>
  device.getLastKnown.mockImplementation(async (maxAge = Infinity) => (age <= maxAge ? lyon : undefined));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, "warn").mockImplementation();
  device.getCurrent.mockReset().mockResolvedValue(here);
  device.switchOn.mockReset().mockResolvedValue();
});
afterEach(() => jest.useRealTimers());

test("a guest who was found a moment ago isn't looked for again", async () => {
  wasInLyon(2 * minutes);
  expect(await findPositionNow()).toEqual(lyon);
  expect(device.switchOn).not.toHaveBeenCalled();
  expect(device.getCurrent).not.toHaveBeenCalled();
});

test("a guest who has travelled on is found where they are", async () => {
  wasInLyon(120 * minutes);
  expect(await findPositionNow()).toEqual(here);
});

test("the search begins when the guest has answered whether to switch the location on", async () => {
  wasInLyon(120 * minutes);
  device.getCurrent.mockReturnValue(new Promise(() => {}));
  device.switchOn.mockImplementation(
    () => new Promise((_resolve, reject) => setTimeout(() => reject(new Error("declined")), 20_000)),
  );
  const found = jest.fn();
  void findPositionNow().then(found);
  await jest.advanceTimersByTimeAsync(24_900);
  expect(found).not.toHaveBeenCalled();
  // In vain: then the old position is better than none.
  await jest.advanceTimersByTimeAsync(200);
  expect(found).toHaveBeenCalledWith(lyon);
});
