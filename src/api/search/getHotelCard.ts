import { getSearchClient } from "../clients";
import { load, path, withQueryText, type RequestDescriptor } from "../operation";
import type { HotelCardDTO } from "../schemas/hotelCard";
import type { SearchRequestDTO } from "../schemas/search";

export interface HotelCardInput {
  id: number;
  params?: Pick<SearchRequestDTO, "checkinDate" | "checkinTime" | "duration" | "userCurrentTime">;
  abtestTaxesAndFeesUS?: string;
}

export const getHotelCardRequest = ({
  id,
  params,
  abtestTaxesAndFeesUS,
}: HotelCardInput): RequestDescriptor => ({
  method: "get",
  url: withQueryText(path`/search/specific-hotel/${id}`, abtestTaxesAndFeesUS),
  params,
});

export const getHotelCard = (input: HotelCardInput) =>
  load<HotelCardDTO>(getHotelCardRequest(input), getSearchClient);
