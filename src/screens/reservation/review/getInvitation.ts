import { fetchInTime } from "@/api/fetchInTime";
import { locales } from "@/platform/locales";
import { productAnalytics } from "@/platform/product-analytics";
import { settings } from "@/settings";
import { useTruspilotReviewStore } from "@/stores/useTruspilotReviewStore";
import { getEffectiveRemoteConfig } from "@/vendors/remote-config/remoteConfig";

/** The brand's tag managers; guests of other countries aren't invited. */
const countryCodeToSgtmDomain: Partial<Record<string, string>> = settings.tagManagerHosts;

const LEAST_RATING = 8;
const MOST_WAITING_MS = 3000;
/** It is opened outside the app, where another kind of address could do anything. */
const WEB_ADDRESS = /^https?:\/\//i;

interface PublishedReview {
  reviewUuid: string;
  /** The guest's, as in the booking. */
  name: string;
  email: string;
  rating: number;
  comment: string | undefined;
}

/** Where a guest who liked the stay can review the brand on the review platform; undefined for everybody else. */
export async function getInvitation(review: PublishedReview): Promise<string | undefined> {
  const host = countryCodeToSgtmDomain[locales.country()?.toLowerCase() ?? ""];
  if (!host) return undefined;
  const { rating, comment } = review;
  const isInvited = rating >= LEAST_RATING;
  await useTruspilotReviewStore.whenLoaded;
  if (isInvited && useTruspilotReviewStore.getState().hasDisplayedTruspilot) return undefined;

  productAnalytics.track("trustpilot__comment_submit", { rating, comment });
  return isInvited ? requestLink(host, review) : undefined;
}

/** The service belongs to neither API and gets none of their headers. Whatever goes wrong, there is no invitation. */
async function requestLink(host: string, { reviewUuid, name, email }: PublishedReview) {
  try {
    const query = Object.entries({
      bookingRef: reviewUuid,
      name,
      email,
      locale: getEffectiveRemoteConfig().locale?.replace("_", "-") ?? "",
    }).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
    const address = `${host}/truspilot/invitation-links?${query.join("&")}`;
    const { ok, link }: { ok?: boolean; link?: unknown } = await fetchInTime(
      address,
      MOST_WAITING_MS,
      (answer) => answer.json(),
    );
    return ok && typeof link === "string" && WEB_ADDRESS.test(link) ? link : undefined;
  } catch {
    return undefined;
  }
}
