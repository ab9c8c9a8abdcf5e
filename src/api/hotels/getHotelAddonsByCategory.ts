import { loadList, path, type RequestDescriptor } from "../operation";
import type { GetHotelAddonsByCategoryOutput } from "../schemas/hotelPage";

interface Input {
  hotelId: number;
  categoryId: number;
}

export const getHotelAddonsByCategoryRequest = ({ hotelId, categoryId }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/hotel/${hotelId}/addons/${categoryId}`,
});

export const getHotelAddonsByCategory = (input: Input) =>
  loadList<GetHotelAddonsByCategoryOutput>(getHotelAddonsByCategoryRequest(input));
