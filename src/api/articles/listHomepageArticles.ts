import { load, path, type RequestDescriptor } from "../operation";
import type { ListHomepageArticlesOutput } from "../schemas/content";

interface Input {
  host: string;
}

export const listHomepageArticlesRequest = ({ host }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/articles/homepage/${host}`,
});

export const listHomepageArticles = (input: Input) =>
  load<ListHomepageArticlesOutput>(listHomepageArticlesRequest(input));
