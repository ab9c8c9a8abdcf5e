import type { FastifyInstance, FastifyRequest } from "fastify";

import { queryNumbers } from "../http/query";
import { notFound } from "../http/refusal";
import { articleCard, articleRecord, ARTICLES, contentCard, isEditorial, landingPage } from "./articles";

const FEEDS = [
  "hotel-page-rss-feed",
  "landing-page-rss-feed",
  "hotel-product-ads-feed",
  "search-page-rss-feed",
];

const pathParts = (request: FastifyRequest) => request.params as { host: string; "*": string };

export function registerContentRoutes(api: FastifyInstance): void {
  const editorial = ARTICLES.filter(isEditorial);

  api.get("/articles/hosts/:host", (request) => ({
    count: editorial.length,
    articles: editorial.map((article) => articleCard(article, pathParts(request).host)),
  }));
  api.get("/articles/all/hosts/:host", () =>
    ARTICLES.map(({ id, category, slug }) => ({ id, category, slug })),
  );
  api.get("/articles/homepage/:host", (request) => ({
    inspiration: editorial.map((article) => articleCard(article, pathParts(request).host)),
  }));
  api.get("/articles-list/:host", (request) => {
    const ids = queryNumbers(request.query, "articlesIds");
    const articles = ARTICLES.filter(({ id }) => ids.includes(id)).map(contentCard);
    return { count: articles.length, articles };
  });

  // A slug may hold slashes, which is why its end is looked for.
  api.get("/articles/*", (request) => {
    const [, slug, host = "", category] =
      /^(.+)\/hosts\/([^/]+)\/categories\/([^/]+)$/.exec(pathParts(request)["*"]) ?? [];
    const article = ARTICLES.find((each) => each.slug === slug && each.category === category);
    if (!article) throw notFound("There is no such article.");
    return articleRecord(article, host);
  });

  api.get("/landing-pages/articles/:host", () => ({
    count: editorial.length,
    articles: editorial.map(contentCard),
  }));
  api.get("/landing-pages/articles-home/:host", () => ({
    count: editorial.length,
    articles: editorial.map(contentCard),
  }));
  api.get("/landing-pages/:host", () => ({
    count: editorial.length,
    landingPages: editorial.map(contentCard),
  }));
  api.get("/landing-pages/*", (request) => {
    const slug = /^(.+)\/hosts\/[^/]+$/.exec(pathParts(request)["*"])?.[1];
    const article = editorial.find((each) => each.slug === slug);
    if (!article) throw notFound("There is no such page.");
    return landingPage(article);
  });

  for (const feed of FEEDS) {
    api.get(`/${feed}.xml`, (_request, reply) =>
      reply
        .type("application/rss+xml; charset=utf-8")
        .send(
          `<?xml version="1.0" encoding="UTF-8"?>\n<rss version="2.0"><channel><title>${feed}</title></channel></rss>\n`,
        ),
    );
  }
}
