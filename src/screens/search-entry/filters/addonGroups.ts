/** How the filter screen arranges the kinds of add-on that hotels sell. */
import type { AddonListItemDTO } from "@/api/schemas/bookings";

export interface AddonGroup {
  heading: AddonListItemDTO;
  categories: AddonListItemDTO[];
}

/** From so many categories on, the groups that follow wait to be asked for. */
const ENOUGH_CATEGORIES = 12;

/** The offered and the chosen categories under their headings; all of them while it isn't known what is offered. */
export const getAddonGroups = (
  catalogue: readonly AddonListItemDTO[],
  chosen: readonly number[],
  offered: readonly number[] | undefined,
): AddonGroup[] =>
  catalogue
    .filter(({ parent_id }) => parent_id === null)
    .map((heading) => ({
      heading,
      categories: catalogue.filter(
        ({ id, parent_id }) =>
          parent_id === heading.id && (!offered || offered.includes(id) || chosen.includes(id)),
      ),
    }))
    .filter(({ categories }) => categories.length > 0);

/** A group with a chosen category is never hidden. */
export function splitAddonGroups(groups: readonly AddonGroup[], chosen: readonly number[]) {
  const visible: AddonGroup[] = [];
  const hidden: AddonGroup[] = [];
  let count = 0;
  for (const group of groups) {
    const isVisible = count < ENOUGH_CATEGORIES || group.categories.some(({ id }) => chosen.includes(id));
    if (isVisible) count += group.categories.length;
    (isVisible ? visible : hidden).push(group);
  }
  return { visible, hidden };
}
