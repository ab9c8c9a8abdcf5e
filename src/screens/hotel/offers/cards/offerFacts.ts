import type { RatePlanDTO } from "@/api/schemas/offers";
import type { Formatter } from "@/i18n/formatter";

/** Size, view and beds of a room, those that are known. Some are message ids, others finished texts. */
export const getRoomFacts = (
  { surface, view, bedding }: Pick<RatePlanDTO, "surface" | "view" | "bedding">,
  formatMessage: Formatter["formatMessage"],
): string[] => [surface, view, bedding].flatMap((fact) => (fact ? formatMessage({ id: fact }) : []));
