import { loadFeed, type RequestDescriptor } from "../operation";

interface Input {
  params: object;
}

export const getHotelRssFeedRequest = ({ params }: Input): RequestDescriptor => ({
  method: "get",
  url: "/hotel-page-rss-feed.xml",
  params,
});

/** The feed as XML text. */
export const getHotelRssFeed = (input: Input) => loadFeed(getHotelRssFeedRequest(input));
