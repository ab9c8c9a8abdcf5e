import type { BookingHotelEquipment } from "@/api/schemas/booking";
import { POOL_AMENITIES_IDS } from "@/constants/hotelAmenities";

export interface PoolClosure {
  name: string;
  /** "yyyy-MM-dd" */
  startDate: string;
  endDate: string;
}

/** An API date may carry a time, which says nothing about the day. */
const toDay = (date: string | undefined) => date?.slice(0, 10) ?? "";

/** Pools that are closed on the day of the stay, the closure that began first on top. */
export function getPoolClosures(
  equipments: readonly BookingHotelEquipment[] | null | undefined,
  checkinDate: string,
): PoolClosure[] {
  const day = toDay(checkinDate);
  return (equipments ?? [])
    .filter(({ id }) => POOL_AMENITIES_IDS.includes(id))
    .flatMap(({ displayNames, name = "", seasonalClosure, openingClosingHours }) =>
      [seasonalClosure, openingClosingHours?.specialClosure].flatMap((closure) => {
        if (!closure) return [];
        const startDate = toDay(closure.startDate);
        const endDate = toDay(closure.endDate);
        const isClosed = startDate <= day && day <= endDate;
        return isClosed ? [{ name: displayNames || name, startDate, endDate }] : [];
      }),
    )
    .sort((one, other) => one.startDate.localeCompare(other.startDate));
}
