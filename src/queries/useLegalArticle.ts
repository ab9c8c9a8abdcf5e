import { useQuery } from "@tanstack/react-query";

import { getArticle } from "@/api/articles/getArticle";
import { isHttpFailure } from "@/api/clients";
import type { GetArticleOutput } from "@/api/schemas/content";
import { captureSentryError } from "@/errors/captureSentryError";
import { settings } from "@/settings";

export type LegalArticle = "terms-privacy" | "data-privacy";

const CATEGORY = "zelmor";

/** Markets that have no text of their own show the main site's. */
async function loadLegalArticle(slug: LegalArticle, host: string): Promise<GetArticleOutput> {
  const failure = `Error fetching legal article "${slug}"`;
  try {
    return await getArticle({ slug, host, category: CATEGORY });
  } catch (error) {
    if (!isHttpFailure(error) || error.response?.status !== 404) {
      captureSentryError(error, failure);
      throw error;
    }
  }
  try {
    return await getArticle({ slug, host: settings.apiDomain, category: CATEGORY });
  } catch (error) {
    captureSentryError(error, `${failure} on fallback host ${settings.apiDomain}`);
    throw error;
  }
}

/** A legal text of a market's site, in the guest's language. It is kept for an hour: several screens offer it. */
export function useLegalArticle(slug: LegalArticle, host: string | undefined, language: string) {
  const site = host || settings.apiDomain;
  return useQuery({
    queryKey: ["legal-article", slug, site, language],
    queryFn: () => loadLegalArticle(slug, site),
    staleTime: 3_600_000,
    gcTime: 3_600_000,
    // The guest sees the failure at once and can try again.
    retry: false,
  });
}
