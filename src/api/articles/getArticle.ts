import { load, path, slugSegments, type RequestDescriptor } from "../operation";
import type { GetArticleOutput } from "../schemas/content";

interface Input {
  slug: string;
  /** A web host of the brand, without scheme. */
  host: string;
  category: string;
  params?: { previewMode?: boolean };
}

export const getArticleRequest = ({ slug, host, category, params }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/articles/${slugSegments(slug)}/hosts/${host}/categories/${category}`,
  params: { mode: params?.previewMode ? "preview" : "" },
});

export const getArticle = (input: Input) => load<GetArticleOutput>(getArticleRequest(input));
