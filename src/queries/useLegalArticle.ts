import { useQuery } from "@tanstack/react-query";

import { getArticle } from "@/api/articles/getArticle";
import { isHttpFailure } from "@/api/clients";
import { captureSentryError } from "@/errors/captureSentryError";
import { settings } from "@/settings";

import { useGuestKey } from "./hookOptions";

export type LegalArticle = "terms-privacy" | "data-privacy";

async function getText(slug: LegalArticle, host: string): Promise<string> {
  const article = await getArticle({ slug, host, category: "zelmor" });
  if (!article.text) throw new Error("The article is empty");
  return article.text;
}

/** Markets that have no text of their own show the main site's. */
async function loadLegalArticle(slug: LegalArticle, host: string): Promise<string> {
  const failure = `Error fetching legal article "${slug}"`;
  try {
    return await getText(slug, host);
  } catch (error) {
    if (!isHttpFailure(error) || error.response?.status !== 404) {
      captureSentryError(error, failure);
      throw error;
    }
  }
  try {
    return await getText(slug, settings.apiDomain);
  } catch (error) {
    captureSentryError(error, `${failure} on fallback host ${settings.apiDomain}`);
    throw error;
  }
}

/** A legal text of a market's site, as HTML. It is kept for an hour: several screens offer it. */
export function useLegalArticle(slug: LegalArticle, host: string | undefined) {
  const site = host || settings.apiDomain;
  return useQuery({
    queryKey: ["legal-article", slug, site, ...useGuestKey()],
    queryFn: () => loadLegalArticle(slug, site),
    staleTime: 3_600_000,
    gcTime: 3_600_000,
    // It loads before a guest asks for it, and again when one does.
    retry: false,
  });
}
