import type { BookingHotelEquipment } from "@/api/schemas/booking";

import { getPoolClosures } from "./poolClosures";

const period = (startDate: string, endDate: string) => ({ startDate, endDate });

test("only pools that are closed on the day, the first closure first", () => {
  const equipments = [
    { id: 35, displayNames: "Spa", seasonalClosure: period("2026-01-01", "2026-12-31") },
    {
      id: 33,
      displayNames: "",
      name: "Outdoor pool",
      seasonalClosure: period("2026-05-10T00:00:00+02:00", "2026-06-01T00:00:00+02:00"),
      openingClosingHours: { specialClosure: { ...period("2026-05-01", "2026-06-02"), reason: "works" } },
    },
    { id: 34, displayNames: "Indoor pool", seasonalClosure: period("2026-06-02", "2026-07-01") },
    { id: 34, displayNames: "Rooftop pool", seasonalClosure: { startDate: "2026-08-01", endDate: null } },
    { id: 33, displayNames: "Lap pool", seasonalClosure: [], openingClosingHours: { specialClosure: {} } },
    { id: 33, displayNames: "Plunge pool", seasonalClosure: period("", "") },
  ] as unknown as BookingHotelEquipment[];
  const closed = (day: string) =>
    getPoolClosures(equipments, day).map(({ name, startDate }) => [name, startDate]);
  expect(closed("2026-06-01")).toEqual([
    ["Outdoor pool", "2026-05-01"],
    ["Outdoor pool", "2026-05-10"],
  ]);
  expect(closed("2026-07-31")).toEqual([]);
  expect(closed("2027-08-01")).toEqual([["Rooftop pool", "2026-08-01"]]);
  expect(getPoolClosures(null, "2026-06-01")).toEqual([]);
});
