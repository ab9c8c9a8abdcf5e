import type { DayAvailability, ListHotelAvailabilitiesOutput } from "@/api/schemas/hotelPage";

const statusOf = (day: DayAvailability) => (typeof day === "string" ? day : day?.status);

/** The dates of a calendar on which a guest can book, from `today` on. Today counts as open whatever its status. */
export function toOpenDates(calendar: ListHotelAvailabilitiesOutput, today: string): string[] {
  return Object.entries(calendar)
    .filter(([date, day]) => date === today || (date > today && statusOf(day) !== "closed"))
    .map(([date]) => date);
}
