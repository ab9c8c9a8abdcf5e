import type { RatePlanDTO } from "@/api/schemas/offers";
import type { Formatter } from "@/i18n/formatter";
import { formatServerText } from "@/i18n/serverTexts";

/** Size, view and beds of a room, those that are known. */
export const getRoomFacts = (
  { surface, view, bedding }: Pick<RatePlanDTO, "surface" | "view" | "bedding">,
  intl: Formatter,
): string[] => [surface, view, bedding].map((fact) => formatServerText(intl, fact)).filter(Boolean);
