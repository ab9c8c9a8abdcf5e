import { loadList, path, type RequestDescriptor } from "../operation";
import type { ListHotelAddonCategoriesOutput } from "../schemas/hotelPage";

interface Input {
  id: number;
}

export const listHotelAddonCategoriesRequest = ({ id }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/hotel/${id}/addons`,
});

export const listHotelAddonCategories = (input: Input) =>
  loadList<ListHotelAddonCategoriesOutput>(listHotelAddonCategoriesRequest(input));

export const listHotelAddonCategoriesKeyCache = ({ id }: Input, key: unknown) => [
  "hotel-addons-category",
  id,
  key,
];
