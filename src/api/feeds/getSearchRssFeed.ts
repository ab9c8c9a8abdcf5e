import { loadFeed, type RequestDescriptor } from "../operation";

interface Input {
  params: object;
}

export const getSearchRssFeedRequest = ({ params }: Input): RequestDescriptor => ({
  method: "get",
  url: "/search-page-rss-feed.xml",
  params,
});

/** The feed as XML text. */
export const getSearchRssFeed = (input: Input) => loadFeed(getSearchRssFeedRequest(input));
