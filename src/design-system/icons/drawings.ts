import type { GradientVariant } from "../theme/tokens";

/** What a layer is painted with: the icon's colour, a colour of its own, or one of the theme's gradients. */
export type Paint = "icon" | `#${string}` | { gradient: GradientVariant };

export interface Layer {
  /** On a grid of 24 × 24. */
  path: string;
  fill?: Paint;
  stroke?: Paint;
  /** For lines that belong to the picture and keep their width whatever the size. */
  strokeWidth?: number;
}
