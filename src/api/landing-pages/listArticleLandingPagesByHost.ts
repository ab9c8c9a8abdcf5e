import { load, path, type RequestDescriptor } from "../operation";
import type { ListArticleLandingPagesByHostOutput } from "../schemas/content";

interface Input {
  host: string;
  params: object;
}

export const listArticleLandingPagesByHostRequest = ({ host, params }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/landing-pages/articles/${host}`,
  params,
});

export const listArticleLandingPagesByHost = (input: Input) =>
  load<ListArticleLandingPagesByHostOutput>(listArticleLandingPagesByHostRequest(input));
