/** Small icons need a thicker line to look as heavy as large ones. In units of the 24 × 24 grid. */
export function strokeWidthForSize(size: number): number {
  return size > 16 ? 1.5 : 2.2 + ((size - 24) / 8) * 0.25;
}
