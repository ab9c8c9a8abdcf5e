/** What a layer is painted with: the icon's colour, a colour of its own, or a gradient. */
export type Paint = "icon" | `#${string}` | { gradient: readonly string[] };

export interface Layer {
  /** On a grid of 24 × 24. */
  path: string;
  fill?: Paint;
  stroke?: Paint;
  /** For lines that belong to the picture and keep their width whatever the size. */
  strokeWidth?: number;
}
