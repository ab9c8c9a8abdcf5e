import { load, withQueryText, type RequestDescriptor } from "../operation";
import type { ListHomePageHotelsOutput } from "../schemas/hotelPage";

interface Input {
  abtestTaxesAndFeesUS?: string;
}

export const listHomePageHotelsRequest = ({ abtestTaxesAndFeesUS }: Input = {}): RequestDescriptor => ({
  method: "get",
  url: withQueryText("/homepage/featured-hotels", abtestTaxesAndFeesUS),
});

export const listHomePageHotels = (input?: Input) =>
  load<ListHomePageHotelsOutput>(listHomePageHotelsRequest(input));
