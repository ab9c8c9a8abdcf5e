import { act, renderHook } from "@testing-library/react";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { useModalStack } from "@/design-system/modals/modalStack";
import { asyncStore } from "@/platform/async-store";
import { calendar } from "@/platform/calendar";
import { permissions } from "@/platform/permissions";
import { systemAlert } from "@/platform/system-alert";
import { useTunnelStore, type TunnelContext } from "@/stores/useTunnelStore";

import { useAddCalendarEvent } from "./useAddCalendarEvent";
import { useDebounce } from "./useDebounce";
import { useIsFirstLaunch } from "./useIsFirstLaunch";
import { useOnLayout } from "./useOnLayout";

const layoutEvent = (height: number) =>
  ({ nativeEvent: { layout: { x: 0, y: 0, width: 10, height } } }) as never;

test("a debounced value follows once, when the value has rested", async () => {
  jest.useFakeTimers();
  const { result } = await act(async () => renderHook(() => useDebounce("a")));
  for (const text of ["ab", "abc", "abcd"]) {
    await act(async () => {
      result.current[2](text);
      jest.advanceTimersByTime(100);
    });
  }
  await act(async () => jest.advanceTimersByTime(199));
  expect(result.current.slice(0, 2)).toEqual(["abcd", "a"]);
  await act(async () => jest.advanceTimersByTime(101));
  expect(result.current.slice(0, 2)).toEqual(["abcd", "abcd"]);
  jest.useRealTimers();
});

test.each([
  ["redraws with a new layout", false, 2],
  ["or knows it from the next draw on", true, 1],
])("a measured view %s", async (_, withoutRedraw, draws) => {
  const draw = jest.fn(() => useOnLayout(withoutRedraw));
  const { result, rerender } = await act(async () => renderHook(draw));
  await act(async () => result.current[1](layoutEvent(40)));
  expect(draw).toHaveBeenCalledTimes(draws);
  rerender(undefined);
  expect(result.current[0]?.height).toBe(40);
});

test("a first launch is one until the app says that it was launched", async () => {
  const first = await act(async () => renderHook(useIsFirstLaunch));
  expect(first.result.current).toMatchObject({ isFirstLaunch: true, isLoading: false });
  await act(() => first.result.current.setAppLaunched());
  expect(first.result.current.isFirstLaunch).toBe(false);
  expect(await asyncStore.getItem("isFirstLaunch")).toBe("false");
  expect((await act(async () => renderHook(useIsFirstLaunch))).result.current.isFirstLaunch).toBe(false);
});

const booking = {
  bookingReference: "ZLM42",
  checkinDate: "2026-12-31",
  hotel: { slug: "maison-bleue", name: "Maison Bleue", address: "4 rue du Lac" },
  offer: { offerName: "Suite", timeslot: { start: { hour: 10, minute: 0 }, end: { hour: 14, minute: 0 } } },
} as TunnelBookingDTO;

jest.mock("@/api/hotels/getHotelBySlug", () => ({
  getHotelBySlug: async () => ({ timezone: "Asia/Tokyo" }),
}));

const DENIED = "Authorise access to the calendar";
const FAILED = "An error has occurred";
const device = [{ id: "own", isPrimary: true, allowsModifications: true }];

test.each([
  ["is added", "granted", device, 1, ["Added to your calendar"]],
  ["needs the permission", "denied", device, 0, [DENIED]],
  ["needs a calendar", "granted", [], 0, [FAILED]],
  ["may be refused by the device", "granted", new Error("Read only"), 0, [FAILED]],
] as const)("a calendar entry %s", async (_, permission, calendars, created, alerts) => {
  jest.spyOn(console, "warn").mockImplementation(() => undefined);
  jest.spyOn(permissions, "request").mockResolvedValue(permission);
  jest.spyOn(calendar, "getCalendars").mockImplementation(async () => {
    if (calendars instanceof Error) throw calendars;
    return [...calendars];
  });
  const createEvent = jest.spyOn(calendar, "createEvent").mockReset();
  const show = jest.spyOn(systemAlert, "show").mockReset();

  const { result } = await act(async () => renderHook(useAddCalendarEvent));
  await result.current.onCreateEvent(booking);
  expect(createEvent).toHaveBeenCalledTimes(created);
  const ownAlerts = useModalStack.getState().entries.map(({ params }) => params.title);
  expect([...show.mock.calls.map(([{ title }]) => title), ...ownAlerts]).toEqual(alerts);
  useModalStack.setState({ entries: [] });
});

test.each([
  ["its own record", undefined, "Asia/Tokyo"],
  ["the checkout", { slug: "maison-bleue", timezone: "Asia/Seoul" }, "Asia/Seoul"],
  ["its own record, whatever else is in the checkout", { slug: "x", timezone: "Asia/Seoul" }, "Asia/Tokyo"],
])("a calendar entry has the time zone of the hotel from %s", async (_, hotel, timeZone) => {
  useTunnelStore.setState({ context: hotel && ({ hotel } as TunnelContext) });
  jest.spyOn(permissions, "request").mockResolvedValue("granted");
  jest.spyOn(calendar, "getCalendars").mockResolvedValue([...device]);
  const createEvent = jest.spyOn(calendar, "createEvent").mockReset();
  const { result } = await act(async () => renderHook(useAddCalendarEvent));
  await result.current.onCreateEvent(booking);
  expect(createEvent.mock.lastCall?.[1].timeZone).toBe(timeZone);
});
