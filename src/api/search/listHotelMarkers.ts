import { getSearchClient } from "../clients";
import { load, withQueryText, type RequestDescriptor } from "../operation";
import type { ListHotelMarkersOutput, SearchRequestDTO } from "../schemas/search";

interface Input {
  params: SearchRequestDTO;
  abtestTaxesAndFeesUS?: string;
}

export const listHotelMarkersRequest = ({ params, abtestTaxesAndFeesUS }: Input): RequestDescriptor => ({
  method: "get",
  url: withQueryText("/search/hotels/markers", abtestTaxesAndFeesUS),
  params,
});

export const listHotelMarkers = (input: Input) =>
  load<ListHotelMarkersOutput>(listHotelMarkersRequest(input), getSearchClient);
