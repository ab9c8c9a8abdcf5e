import { send, type RequestDescriptor } from "../operation";
import type { GetAutocompleteMakeSearchUrlOutput } from "../schemas/places";

interface Input {
  data: object;
}

export const getAutocompleteMakeSearchUrlRequest = ({ data }: Input): RequestDescriptor => ({
  method: "post",
  url: "/autocomplete-make-search-url",
  data,
});

export const getAutocompleteMakeSearchUrl = (input: Input) =>
  send<GetAutocompleteMakeSearchUrlOutput>(getAutocompleteMakeSearchUrlRequest(input));
