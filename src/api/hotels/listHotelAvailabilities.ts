import { load, path, type RequestDescriptor } from "../operation";
import type { ListHotelAvailabilitiesOutput } from "../schemas/hotelPage";

interface Input {
  id: number;
  params: { offerId?: string; withPrice?: boolean; commercialType?: string };
}

export const listHotelAvailabilitiesRequest = ({ id, params }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/hotel/${id}/calendar/availabilities`,
  params,
});

export const listHotelAvailabilities = (input: Input) =>
  load<ListHotelAvailabilitiesOutput>(listHotelAvailabilitiesRequest(input));

export const listHotelAvailabilitiesKeyCache = ({ params }: Pick<Input, "params">, key: unknown) => [
  "hotel-avaibilities",
  params.offerId,
  params.withPrice,
  params.commercialType,
  key,
];
