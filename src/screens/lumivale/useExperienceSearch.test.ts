import { act, renderHook } from "@testing-library/react";

import { useExperienceSearch } from "./useExperienceSearch";

// The tab is in front.
jest.mock("expo-router", () => ({
  useIsFocused: () => true,
  useFocusEffect: (effect: () => void) => require("react").useEffect(effect, [effect]),
}));

const at = (day: number, hours: number, minutes = 0) => new Date(2026, 2, day, hours, minutes);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function openTab(now: Date) {
  jest.setSystemTime(now);
  return renderHook(useExperienceSearch).result;
}

/** The day shown, and the day and time asked for. */
const said = ({ current: { day, request } }: ReturnType<typeof openTab>) => [
  day,
  request.checkinDate,
  request.userCurrentTime,
];

test.each([
  [at(10, 14, 59), "2026-03-10", "14:59"],
  [at(10, 15, 1), "2026-03-11", undefined],
])("opened at %s, the tab begins with %s", (now, day, time) => {
  expect(said(openTab(now))).toEqual([day, day, time]);
});

test("quick steps are seen at once and searched when they end", () => {
  const tab = openTab(at(10, 9));
  for (const day of ["2026-03-11", "2026-03-12"]) {
    act(() => tab.current.setDay(() => day));
    act(() => jest.advanceTimersByTime(150));
    expect(said(tab)).toEqual([day, "2026-03-10", "09:00"]);
  }
  act(() => jest.advanceTimersByTime(50));
  expect(said(tab)).toEqual(["2026-03-12", "2026-03-12", undefined]);
});

test.each([
  ["takes the day for which hotels are offered then", undefined, "2026-03-11"],
  ["keeps the day that the guest has chosen", "2026-03-10", "2026-03-10"],
])("looked at again in the evening, the tab %s", (_case, chosen, day) => {
  const tab = openTab(at(10, 9));
  if (chosen) act(() => tab.current.setDay(() => chosen));
  act(() => jest.advanceTimersByTime(200));
  jest.setSystemTime(at(10, 20));
  act(() => jest.advanceTimersByTime(60_000));
  expect(tab.current.day).toBe("2026-03-10");
  act(() => void document.dispatchEvent(new Event("visibilitychange")));
  act(() => jest.advanceTimersByTime(1));
  expect(said(tab).slice(0, 2)).toEqual([day, day]);
});

test.each([
  ["2026-03-10", at(11, 8, 30), ["2026-03-11", "2026-03-11", "08:30"]],
  ["2026-03-10", at(11, 18), ["2026-03-12", "2026-03-12", undefined]],
  ["2026-03-14", at(11, 18), ["2026-03-14", "2026-03-14", undefined]],
])("left open with %s until %s, it goes on with a day that can be booked", (chosen, now, expected) => {
  const tab = openTab(at(10, 9));
  act(() => tab.current.setDay(() => chosen));
  act(() => jest.advanceTimersByTime(200));
  jest.setSystemTime(now);
  act(() => jest.advanceTimersByTime(60_000));
  const [shown, asked, time] = said(tab);
  expect([shown, asked]).toEqual(expected.slice(0, 2));
  expect(Boolean(time)).toBe(Boolean(expected[2]));
});
