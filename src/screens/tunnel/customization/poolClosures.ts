import type { BookingHotelEquipment } from "@/api/schemas/booking";
import { POOL_AMENITIES_IDS } from "@/constants/hotelAmenities";
import { isClosure, toDay } from "@/services/hotel-conditions/equipmentTimes";

export interface PoolClosure {
  name: string;
  /** "yyyy-MM-dd" */
  startDate: string;
  /** Empty where it is closed until further notice. */
  endDate: string;
}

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
        if (!isClosure(closure)) return [];
        const startDate = toDay(closure.startDate);
        const endDate = toDay(closure.endDate);
        const isClosed = startDate <= day && (!endDate || day <= endDate);
        return isClosed ? [{ name: displayNames || name, startDate, endDate }] : [];
      }),
    )
    .sort((one, other) => one.startDate.localeCompare(other.startDate));
}
