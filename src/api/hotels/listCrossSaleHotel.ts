import { load, type RequestDescriptor } from "../operation";
import type { ListCrossSaleHotelOutput } from "../schemas/hotelPage";

interface Input {
  params: { hotelIdToExcludeForNearestSearch: number[]; commercialType?: string };
}

export const listCrossSaleHotelRequest = ({ params }: Input): RequestDescriptor => ({
  method: "get",
  url: "/cross-sale/hotels",
  params,
});

export const listCrossSaleHotel = (input: Input) =>
  load<ListCrossSaleHotelOutput>(listCrossSaleHotelRequest(input));

export const listCrossSaleHotelKeyCache = ({ params }: Input, firstKey: unknown, secondKey: unknown) => [
  "crossSale",
  ...params.hotelIdToExcludeForNearestSearch,
  params.commercialType,
  firstKey,
  secondKey,
];
