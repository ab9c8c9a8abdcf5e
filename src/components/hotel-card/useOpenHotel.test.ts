import { renderHook } from "@testing-library/react";
import { router } from "expo-router";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { productAnalytics } from "@/platform/product-analytics";
import { useTunnelStore } from "@/stores/useTunnelStore";

import { useOpenHotel } from "./useOpenHotel";

jest.mock("expo-router", () => ({ router: { navigate: jest.fn() } }));

test("a double tap opens the hotel once, with its slot, its source and one click event", () => {
  jest.useFakeTimers();
  const track = jest.spyOn(productAnalytics, "track").mockImplementation(() => {});
  const hotel = { id: 7, slug: "seven", name: "Seven", starRating: 3 } as HotelCardDTO;
  const { result } = renderHook(useOpenHotel);
  const open = () =>
    result.current({
      slug: hotel.slug,
      checkinDate: "2026-05-01",
      timeslot: { startHour: "14:00", endHour: "18:00" },
      source: "SEARCH",
      click: { variant: "list_card", hotel, index: 24, clickedElement: "timeslots" },
    });

  open();
  jest.advanceTimersByTime(999);
  open();
  expect(router.navigate).toHaveBeenCalledTimes(1);
  expect(router.navigate).toHaveBeenCalledWith({
    pathname: "/hotel/[slug]",
    params: { slug: "seven", checkinDate: "2026-05-01", timeslot: "14:00-18:00" },
  });
  expect(useTunnelStore.getState().sourceStack).toBe("SEARCH");
  const clicks = track.mock.calls.filter(([name]) => name === "hotel_card_click");
  expect(clicks).toHaveLength(1);
  expect(clicks[0]![1]).toMatchObject({
    page: 2,
    clicked_element: "timeslots",
    has_duration_override: false,
  });
  expect(clicks[0]![1]).not.toHaveProperty("position");

  jest.advanceTimersByTime(1);
  open();
  expect(router.navigate).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
