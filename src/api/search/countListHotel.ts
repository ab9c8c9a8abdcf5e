import { getSearchClient } from "../clients";
import { load, withQueryText, type RequestDescriptor } from "../operation";
import type { CountListHotelOutput, SearchRequestDTO } from "../schemas/search";

interface Input {
  params: SearchRequestDTO;
  abtestTaxesAndFeesUS?: string;
}

export const countListHotelRequest = ({ params, abtestTaxesAndFeesUS }: Input): RequestDescriptor => ({
  method: "get",
  url: withQueryText("/search/hotels/count/filters", abtestTaxesAndFeesUS),
  params,
});

export const countListHotel = (input: Input) =>
  load<CountListHotelOutput>(countListHotelRequest(input), getSearchClient);
