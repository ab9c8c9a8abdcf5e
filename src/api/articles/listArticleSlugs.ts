import { load, path, type RequestDescriptor } from "../operation";
import type { ListArticleSlugsOutput } from "../schemas/content";

interface Input {
  host: string;
}

export const listArticleSlugsRequest = ({ host }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/articles/all/hosts/${host}`,
});

export const listArticleSlugs = (input: Input) =>
  load<ListArticleSlugsOutput>(listArticleSlugsRequest(input));
