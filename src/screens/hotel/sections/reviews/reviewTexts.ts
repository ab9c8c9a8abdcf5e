import { formatLocalized, parseISODate } from "@/i18n/dates";

/** The month of a review, as "March 2026"; the empty text for an unreadable date, or none. */
export function getReviewMonth(date: string | null): string {
  const day = parseISODate(date ?? "");
  if (Number.isNaN(day.getTime())) return "";
  const month = formatLocalized(day, "MMMM yyyy");
  return month.charAt(0).toUpperCase() + month.slice(1);
}
