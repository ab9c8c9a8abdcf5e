import { load, path, type RequestDescriptor } from "../operation";
import type { ListArticlesByHostOutput } from "../schemas/content";

/** Pages count from 1; anything else asks for the first one. */
const validPage = (page: number | string) => (Number(page) >= 1 ? page : 1);

interface Input {
  host: string;
  params: { page?: number | string };
}

export const listArticlesByHostRequest = ({ host, params }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/articles/hosts/${host}`,
  params: { ...params, page: params.page === undefined ? undefined : validPage(params.page) },
});

export const listArticlesByHost = (input: Input) =>
  load<ListArticlesByHostOutput>(listArticlesByHostRequest(input));
