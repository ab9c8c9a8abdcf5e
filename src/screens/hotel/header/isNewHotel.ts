import type { HotelDTO } from "@/api/schemas/hotel";
import { NEW_HOTEL_SUPER_FILTER_ID } from "@/constants/superFilters";

export const isNewHotel = ({ superfilters }: Pick<HotelDTO, "superfilters">): boolean =>
  superfilters?.includes(NEW_HOTEL_SUPER_FILTER_ID) ?? false;
