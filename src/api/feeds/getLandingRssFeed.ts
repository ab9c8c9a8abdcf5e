import { loadFeed, type RequestDescriptor } from "../operation";

interface Input {
  params: object;
}

export const getLandingRssFeedRequest = ({ params }: Input): RequestDescriptor => ({
  method: "get",
  url: "/landing-page-rss-feed.xml",
  params,
});

/** The feed as XML text. */
export const getLandingRssFeed = (input: Input) => loadFeed(getLandingRssFeedRequest(input));
