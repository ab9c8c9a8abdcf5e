import type { RequestDescriptor } from "../operation";

/** Only described: nothing sends it. */
export const getSmartFilterRequest = ({ data }: { data: object }): RequestDescriptor => ({
  method: "post",
  url: "/search/smart-filter",
  data,
});
