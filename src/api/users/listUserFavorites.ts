import { basicAuthorization, loadRecord, type RequestDescriptor } from "../operation";
import type { ListUserFavoritesOutput } from "../schemas/users";

interface Input {
  apiToken: string;
  params: { page?: number; limit?: number };
}

export const listUserFavoritesRequest = ({ apiToken, params }: Input): RequestDescriptor => ({
  method: "get",
  url: "/users/favorites/hotels",
  headers: basicAuthorization(apiToken),
  params,
});

export const listUserFavorites = (input: Input) =>
  loadRecord<ListUserFavoritesOutput>(listUserFavoritesRequest(input), ["hotels"]);
