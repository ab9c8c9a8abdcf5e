import { load, path, type RequestDescriptor } from "../operation";
import type { ListHotelTaxesAndFeesOutput } from "../schemas/hotelPage";

interface Input {
  id: number;
  params: { checkinDate?: string | null };
}

export const listHotelTaxesAndFeesRequest = ({ id, params }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/hotel/${id}/taxes-and-fees`,
  params,
});

export const listHotelTaxesAndFees = (input: Input) =>
  load<ListHotelTaxesAndFeesOutput>(listHotelTaxesAndFeesRequest(input));

export const listHotelTaxesAndFeesKeyCache = ({ id, params }: Input, key: unknown) => [
  "hotel-taxes-and-fees",
  id,
  params.checkinDate ?? null,
  key,
];
