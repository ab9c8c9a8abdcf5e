import { load, path, type RequestDescriptor } from "../operation";
import type { ListFeaturedArticleLandingPagesOutput } from "../schemas/content";

interface Input {
  hostname: string;
  params: object;
}

export const listFeaturedArticleLandingPagesRequest = ({ hostname, params }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/landing-pages/articles-home/${hostname}`,
  params,
});

export const listFeaturedArticleLandingPages = (input: Input) =>
  load<ListFeaturedArticleLandingPagesOutput>(listFeaturedArticleLandingPagesRequest(input));
