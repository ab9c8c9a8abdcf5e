import { basicAuthorization, path, send, type RequestDescriptor } from "../operation";

interface Input {
  id: number;
  apiToken: string;
  data: { hotelIds: number[] };
}

export const addUserFavoriteRequest = ({ id, apiToken, data }: Input): RequestDescriptor => ({
  method: "post",
  url: path`/users/${id}/favorites/hotels`,
  headers: basicAuthorization(apiToken),
  data,
});

export const addUserFavorite = (input: Input) => send<unknown>(addUserFavoriteRequest(input));
