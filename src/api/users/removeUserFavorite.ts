import { basicAuthorization, path, send, type RequestDescriptor } from "../operation";
import type { RemoveUserFavoriteOutput } from "../schemas/users";

interface Input {
  hotelId: number;
  apiToken: string;
}

export const removeUserFavoriteRequest = ({ hotelId, apiToken }: Input): RequestDescriptor => ({
  method: "delete",
  url: path`/users/favorites/hotels/${hotelId}`,
  headers: basicAuthorization(apiToken),
});

export const removeUserFavorite = (input: Input) =>
  send<RemoveUserFavoriteOutput>(removeUserFavoriteRequest(input));
