import { lumivaleColors } from "@/design-system/theme/lumivaleColors";
import { gradients } from "@/design-system/theme/tokens";

import type { Layer, Paint } from "./drawings";
import { outlines } from "./outlines";

/** The pale colours in the middle would vanish from a small icon on white. */
const LUMIVALE = [lumivaleColors[0], lumivaleColors[3], lumivaleColors[4]];

const SUN = "M12 6.5a5.5 5.5 0 1 0 0 11a5.5 5.5 0 1 0 0-11Z";
const PIN_BODY =
  "M12 1.5A8.5 8.5 0 0 0 3.5 10c0 5.6 5.9 11 7.9 12.4a1 1 0 0 0 1.2 0C14.6 21 20.5 15.6 20.5 10A8.5 8.5 0 0 0 12 1.5Z";
const PIN_HOLE = "M12 7a3 3 0 0 1 0 6a3 3 0 0 1 0-6Z";

/** Fill and line alike, so that a filled icon is as wide as its outlined twin. */
function solid(path: string, paint: Paint): Layer[] {
  return [{ path, fill: paint, stroke: paint }];
}

function sun(paint: Paint): Layer[] {
  return [
    { path: SUN, fill: paint },
    { path: outlines.concept_stroke, stroke: paint },
  ];
}

/** Filled icons. Those with colours of their own keep them whatever colour is asked for. */
export const solids = {
  concept_fill: sun("icon"),
  concept_gradient: sun({ gradient: gradients.sunrise.map((stop) => stop.color) }),
  concept_lumivale: sun({ gradient: LUMIVALE }),
  lumivaleStars_fill: solid(outlines.lumivaleStars_stroke, "icon"),
  lumivaleStars_gradient: solid(outlines.lumivaleStars_stroke, { gradient: LUMIVALE }),
  "heart-active": solid(outlines.heart, "#F45C5A"),
  "solid-circle-place": [
    { path: "M12 1a11 11 0 1 0 0 22a11 11 0 1 0 0-22Z", fill: "icon" },
    {
      path: "M12 6.2a4.3 4.3 0 0 0-4.3 4.3c0 3 4.3 7.1 4.3 7.1s4.3-4.1 4.3-7.1A4.3 4.3 0 0 0 12 6.2Z",
      fill: "#FFFFFF",
    },
    { path: "M12 8.9a1.6 1.6 0 1 0 0 3.2a1.6 1.6 0 1 0 0-3.2Z", fill: "icon" },
  ],
  "solid-place": [{ path: PIN_BODY + PIN_HOLE, fill: "icon" }],
  "solid-star": solid(outlines.star, "icon"),
} satisfies Record<string, Layer[]>;
