import { loadRecord, type RequestDescriptor } from "../operation";
import type { ListOfflineUserFavoritesOutput } from "../schemas/users";

interface Input {
  params: { hotelIds: number[]; page?: number; limit?: number };
}

export const listOfflineUserFavoritesRequest = ({ params }: Input): RequestDescriptor => ({
  method: "get",
  url: "/favorites/hotels",
  params,
});

/** The favourites that a signed-out user keeps on the device, as the server describes them. */
export const listOfflineUserFavorites = (input: Input) =>
  loadRecord<ListOfflineUserFavoritesOutput>(listOfflineUserFavoritesRequest(input), ["hotels"]);
