import { getSearchClient } from "../clients";
import { send, type RequestDescriptor } from "../operation";

interface Input {
  params: object;
}

export const getHotelRssFeedRequest = ({ params }: Input): RequestDescriptor => ({
  method: "get",
  url: "/hotel-page-rss-feed.xml",
  params,
});

/** The feed as XML text. */
export const getHotelRssFeed = (input: Input) => send<string>(getHotelRssFeedRequest(input), getSearchClient);
