/** How many tags fit on the lines that a card has for them. All measures are widths in points. */

interface TagRow {
  widths: readonly number[];
  rowWidth: number;
  gap: number;
}

/** Items side by side, wrapping; one that is wider than the row takes a line of its own. */
export function countLines({ widths, rowWidth, gap }: TagRow): number {
  let lines = 1;
  let used = 0;
  for (const width of widths) {
    const step = used === 0 ? width : gap + width;
    if (used + step <= rowWidth) {
      used += step;
    } else {
      lines += 1;
      used = width;
    }
  }
  return lines;
}

/** The tags that can be shown on `maxLines`; where some can't, the last line keeps room for a tag that counts them. */
export function countShownTags(row: TagRow & { overflowWidth: number; maxLines: number }): number {
  const { widths, rowWidth, gap, overflowWidth, maxLines } = row;
  if (countLines(row) <= maxLines) return widths.length;
  let shown = 0;
  for (let line = 1; line <= maxLines; line += 1) {
    const reserved = line === maxLines ? gap + overflowWidth : 0;
    let used = 0;
    while (shown < widths.length) {
      const step = used === 0 ? widths[shown]! : gap + widths[shown]!;
      if (used + step + reserved > rowWidth) break;
      used += step;
      shown += 1;
    }
  }
  return shown;
}
