import { load, path, type RequestDescriptor } from "../operation";
import type { ListArticleLandingPagesOutput } from "../schemas/content";

interface Input {
  hostname: string;
}

export const listArticleLandingPagesRequest = ({ hostname }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/landing-pages/articles/${hostname}`,
});

export const listArticleLandingPages = (input: Input) =>
  load<ListArticleLandingPagesOutput>(listArticleLandingPagesRequest(input));
