import { load, path, type RequestDescriptor } from "../operation";
import type { ListArticlesByHostAndIdsOutput } from "../schemas/content";

interface Input {
  host: string;
  params: { ids: number[] };
}

export const listArticlesByHostAndIdsRequest = ({ host, params }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/articles-list/${host}`,
  params: { articlesIds: params.ids.join(",") },
});

export const listArticlesByHostAndIds = (input: Input) =>
  load<ListArticlesByHostAndIdsOutput>(listArticlesByHostAndIdsRequest(input));
