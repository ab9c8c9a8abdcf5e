/** The editorial content of every web host: the legal texts that the checkout shows, and two articles. */
import type { ArticleDTO, GetArticleOutput, LandingPageDTO } from "@/api/schemas/content";

import { LEGAL_SLUGS, legalText } from "./legalTexts";

interface Article {
  id: number;
  slug: string;
  category: string;
  title: string;
  intro: string;
  text: string;
  publishedOn: string;
}

const PUBLISHED_ON = "2026-01-05";

export const ARTICLES: Article[] = [
  ...LEGAL_SLUGS.map((slug, index) => ({
    id: index + 1,
    slug,
    category: "zelmor",
    intro: "",
    ...legalText(slug)!,
    publishedOn: PUBLISHED_ON,
  })),
  {
    id: 11,
    slug: "an-afternoon-by-the-pool",
    category: "inspiration",
    title: "An afternoon by the pool",
    intro: "Three hours of sun without leaving town.",
    text: "<p>Book a day pass, bring a book, and be home for dinner.</p>",
    publishedOn: PUBLISHED_ON,
  },
  {
    id: 12,
    slug: "a-quiet-room-between-two-trains",
    category: "inspiration",
    title: "A quiet room between two trains",
    intro: "A shower and a nap make a long journey short.",
    text: "<p>Hotels near the stations sell their rooms by the day, from early in the morning.</p>",
    publishedOn: PUBLISHED_ON,
  },
];

const picture = ({ slug }: Article) => `/content/${slug}.jpg`;

export const isEditorial = ({ category }: Article) => category !== "zelmor";

export function articleRecord(article: Article, host: string): GetArticleOutput {
  const { title, text } = legalText(article.slug, host) ?? article;
  return {
    title,
    slug: article.slug,
    metaTitle: title,
    metaDescription: article.intro,
    media: "",
    url: `https://${host}/pages/${article.category}/${article.slug}`,
    text,
    intro: article.intro,
    publicationDate: article.publishedOn,
    category: article.category,
    imgPress: picture(article),
    imgMobile: picture(article),
  };
}

export function articleCard(article: Article, host: string): ArticleDTO {
  const { title, slug, url, intro, category, imgPress, imgMobile } = articleRecord(article, host);
  return { title, slug, url, intro, host, category, imgPress, imgMobile };
}

/** The shape of article and landing-page lists. */
export function contentCard(article: Article) {
  return {
    id: article.id,
    title: article.title,
    metaSlug: article.slug,
    intro: article.intro,
    image: picture(article),
    imagePath: picture(article),
    slug: article.slug,
    backgroundPhoto: picture(article),
  };
}

export function landingPage(article: Article): LandingPageDTO {
  return {
    id: article.id,
    templateId: 1,
    type: 1,
    pageType: "article",
    title: article.title,
    subtitle: article.intro,
    metaSlug: article.slug,
    metaTitle: article.title,
    metaDescription: article.intro,
    status: "published",
    isTopArticle: false,
    searchPage: [],
    tag: [article.category],
    publishedAt: article.publishedOn,
    widgets: [{ id: 1, label: "widget_text" }],
    breadcrumb: [{ name: "Zelmor", href: "/", prop: "home" }],
  };
}
