import { path, send, type RequestDescriptor } from "../operation";

interface Input {
  id: number;
}

export const getHotelFirstAvailabilityRequest = ({ id }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/hotel/${id}/get-first-availability`,
});

export const getHotelFirstAvailability = (input: Input) =>
  send<unknown>(getHotelFirstAvailabilityRequest(input));
