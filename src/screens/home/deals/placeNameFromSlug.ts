/** "sweden/stockholms-lan" as "Stockholms Lan". */
export function placeNameFromSlug(slug: string | null | undefined): string {
  const lastPart = slug?.split("/").findLast(Boolean) ?? "";
  const words = lastPart.split("-").filter(Boolean);
  return words.map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join(" ");
}
