/** Editorial content: articles and landing pages. */
import { z } from "zod";

import { EmptyListSchema } from "./values";

export const GetArticleOutputSchema = z.object({
  title: z.string(),
  subtitle: z.string().optional(),
  slug: z.string(),
  metaTitle: z.string(),
  metaDescription: z.string(),
  media: z.string(),
  url: z.string(),
  /** The body, as HTML. */
  text: z.string(),
  intro: z.string(),
  publicationDate: z.string(),
  category: z.string(),
  img: z.string().optional(),
  imgPress: z.string(),
  imgMobile: z.string(),
});
export type GetArticleOutput = z.infer<typeof GetArticleOutputSchema>;

export const ArticleDTOSchema = z.object({
  title: z.string(),
  slug: z.string(),
  url: z.string(),
  intro: z.string(),
  host: z.string(),
  category: z.string(),
  imgPress: z.string(),
  imgMobile: z.string(),
});
export type ArticleDTO = z.infer<typeof ArticleDTOSchema>;

export const ListArticlesByHostOutputSchema = z.object({
  count: z.number(),
  articles: z.array(ArticleDTOSchema),
});
export type ListArticlesByHostOutput = z.infer<typeof ListArticlesByHostOutputSchema>;

export const ListHomepageArticlesOutputSchema = z.record(z.string(), z.array(ArticleDTOSchema));
export type ListHomepageArticlesOutput = z.infer<typeof ListHomepageArticlesOutputSchema>;

export const ListArticleSlugsOutputSchema = z.array(
  z.object({ id: z.number(), category: z.string(), slug: z.string() }),
);
export type ListArticleSlugsOutput = z.infer<typeof ListArticleSlugsOutputSchema>;

const contentCard = z.object({
  id: z.number(),
  title: z.string(),
  metaSlug: z.string(),
  intro: z.string(),
  image: z.string(),
  imagePath: z.string(),
  slug: z.string(),
});

export const ListArticlesByHostAndIdsOutputSchema = z.object({
  articles: z.array(contentCard.extend({ intro: z.string().nullish(), backgroundPhoto: z.string() })),
  count: z.number(),
});
export type ListArticlesByHostAndIdsOutput = z.infer<typeof ListArticlesByHostAndIdsOutputSchema>;

export const LandingPageCardDTOSchema = contentCard.extend({ backgroundPhoto: z.string().nullish() });
export type LandingPageCardDTO = z.infer<typeof LandingPageCardDTOSchema>;

export const ListArticleLandingPagesOutputSchema = z.object({
  count: z.number(),
  articles: z.array(LandingPageCardDTOSchema),
});
export type ListArticleLandingPagesOutput = z.infer<typeof ListArticleLandingPagesOutputSchema>;

export const ListArticleLandingPagesByHostOutputSchema = ListArticleLandingPagesOutputSchema;
export type ListArticleLandingPagesByHostOutput = ListArticleLandingPagesOutput;

export const ListFeaturedArticleLandingPagesOutputSchema = z.object({
  articles: z.array(contentCard.extend({ intro: z.string().nullable() })),
  count: z.number(),
});
export type ListFeaturedArticleLandingPagesOutput = z.infer<
  typeof ListFeaturedArticleLandingPagesOutputSchema
>;

export const ListLandingPagesByHostOutputSchema = z.object({
  count: z.number(),
  landingPages: z.array(LandingPageCardDTOSchema.extend({ intro: z.string().nullish() })),
});
export type ListLandingPagesByHostOutput = z.infer<typeof ListLandingPagesByHostOutputSchema>;

export const WidgetDTOSchema = z.object({
  id: z.number(),
  label: z.enum([
    "widget_text",
    "widget_hotel_picker",
    "widget_hotel_search",
    "widget_reinsurance_arguments",
    "widget_faq",
    "widget_app_banner",
    "widget_map",
    "widget_trustpilot",
    "widget_suggestions",
    "widget_hotel_focus",
    "widget_autocomplete",
    "widget_map_hotel_search",
    "widget_daypass_banner",
  ]),
});
export type WidgetDTO = z.infer<typeof WidgetDTOSchema>;

const searchPage = z.object({
  id: z.number(),
  title: z.string(),
  altTitle: z.string(),
  img: z.string(),
  address: z.string(),
  altAddress: z.string(),
  latitude: z.number(),
  longitude: z.number(),
  slug: z.string(),
  altSlug: z.string(),
  sortMethod: z.string(),
  country: z.array(z.string()),
  metaTitle: z.string(),
  metaDescription: z.string(),
  topWorldCity: z.boolean(),
  active: z.boolean(),
});

export const LandingPageDTOSchema = z.object({
  id: z.number(),
  templateId: z.number(),
  type: z.number(),
  pageType: z.string(),
  image: z.string().optional(),
  title: z.string(),
  subtitle: z.string(),
  metaSlug: z.string(),
  metaTitle: z.string(),
  metaDescription: z.string(),
  status: z.string(),
  isTopArticle: z.boolean(),
  media: z.string().optional(),
  searchPage: z.union([searchPage, EmptyListSchema]),
  tag: z.array(z.string()),
  publishedAt: z.string(),
  widgets: z.array(WidgetDTOSchema),
  breadcrumb: z.array(z.object({ name: z.string(), href: z.string(), prop: z.string() })),
});
export type LandingPageDTO = z.infer<typeof LandingPageDTOSchema>;

export const GetLandingPageOutputSchema = LandingPageDTOSchema;
export type GetLandingPageOutput = LandingPageDTO;
