import { load, path, type RequestDescriptor } from "../operation";
import type { ListHotelPhotosOutput } from "../schemas/hotelPage";

interface Input {
  id: number;
}

export const listHotelPhotosRequest = ({ id }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/hotel/${id}/photos`,
});

export const listHotelPhotos = (input: Input) => load<ListHotelPhotosOutput>(listHotelPhotosRequest(input));
