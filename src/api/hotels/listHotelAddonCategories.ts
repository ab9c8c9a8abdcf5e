import { load, path, type RequestDescriptor } from "../operation";
import type { ListHotelAddonCategoriesOutput } from "../schemas/hotelPage";

interface Input {
  id: number;
}

export const listHotelAddonCategoriesRequest = ({ id }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/hotel/${id}/addons`,
});

export const listHotelAddonCategories = (input: Input) =>
  load<ListHotelAddonCategoriesOutput>(listHotelAddonCategoriesRequest(input));

export const listHotelAddonCategoriesKeyCache = ({ id }: Input, key: unknown) => [
  "hotel-addons-category",
  id,
  key,
];
