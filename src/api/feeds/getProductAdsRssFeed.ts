import { loadFeed, type RequestDescriptor } from "../operation";

interface Input {
  params: object;
}

export const getProductAdsRssFeedRequest = ({ params }: Input): RequestDescriptor => ({
  method: "get",
  url: "/hotel-product-ads-feed.xml",
  params,
});

/** The feed as XML text. */
export const getProductAdsRssFeed = (input: Input) => loadFeed(getProductAdsRssFeedRequest(input));
