import { load, path, type RequestDescriptor } from "../operation";
import type { GetTopCitiesByHostOutput } from "../schemas/places";

interface Input {
  /** A web host of the brand, without scheme. */
  host: string;
}

export const listTopCitiesByHostRequest = ({ host }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/search-page/top/cities/${host}`,
});

export const listTopCitiesByHost = (input: Input) =>
  load<GetTopCitiesByHostOutput>(listTopCitiesByHostRequest(input));
