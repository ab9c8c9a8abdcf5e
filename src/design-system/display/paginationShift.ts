/** A dot and the gap after it. */
const STEP = 12;
const VISIBLE = 4;

/** How far the row of dots is moved to the left: the current dot stays the third visible one, except near the ends. */
export function getPaginationShift(length: number, currentIndex: number): number {
  return STEP * Math.max(0, Math.min(currentIndex - 2, length - VISIBLE));
}
