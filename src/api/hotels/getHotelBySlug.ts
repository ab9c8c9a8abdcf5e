import { loadRecord, path, slugSegments, type RequestDescriptor } from "../operation";
import type { HotelDTO } from "../schemas/hotel";

interface Input {
  slug: string;
  params?: object;
}

export const getHotelBySlugRequest = ({ slug, params }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/hotels/${slugSegments(slug)}`,
  params,
});

export const getHotelBySlug = (input: Input) => loadRecord<HotelDTO>(getHotelBySlugRequest(input), ["id"]);
