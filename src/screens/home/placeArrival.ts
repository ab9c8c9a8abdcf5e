interface Sight {
  top: number;
  bottom: number;
}

/**
 * The order of the sections once a late one has something to show. Where it would push what the guest sees, it takes the
 * first place below; everywhere else it keeps its own. For what arrives above, the scroll view makes up.
 *
 * @param heights 0 or absent for a section with nothing to show
 * @param firstTop where the first section begins, in the page as `sight` is
 */
export function placeArrival<Section extends { name: string }>(
  sections: readonly Section[],
  arriving: string,
  heights: Readonly<Record<string, number>>,
  firstTop: number,
  sight: Sight,
): readonly Section[] {
  let top = firstTop;
  let ownTop = Infinity;
  let lastSeen: Section | undefined;
  for (const section of sections) {
    if (section.name === arriving) {
      ownTop = top;
      continue;
    }
    const height = heights[section.name] ?? 0;
    if (ownTop < Infinity && height > 0 && top < sight.bottom) lastSeen = section;
    top += height;
  }
  if (ownTop <= sight.top || !lastSeen) return sections;
  const late = sections.filter(({ name }) => name === arriving);
  return sections.flatMap((section) =>
    section.name === arriving ? [] : section === lastSeen ? [section, ...late] : [section],
  );
}

/** Whether something that the guest sees would move up if a section went. */
export function isHoldingSight(
  sections: readonly { name: string }[],
  going: string,
  heights: Readonly<Record<string, number>>,
  firstTop: number,
  sight: Sight,
): boolean {
  let top = firstTop;
  let isBelow = false;
  for (const { name } of sections) {
    const height = heights[name] ?? 0;
    if (isBelow && height > 0) return top < sight.bottom;
    top += height;
    isBelow ||= name === going && top > sight.top;
  }
  return false;
}
