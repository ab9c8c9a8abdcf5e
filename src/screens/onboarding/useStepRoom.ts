import { useWindowDimensions } from "react-native";

import { useAppWindowHeight } from "@/design-system/window/AppWindow";

const USUAL_PICTURE = 286;
const SMALLEST_PICTURE = 180;
/** What title, texts and buttons need on a short phone. */
const REST = 396;

/** How much room a step has: on short phones the big picture shrinks and the parts move together. */
export function useStepRoom() {
  const height = useAppWindowHeight();
  const rest = REST * Math.min(useWindowDimensions().fontScale, 1.3);
  return {
    isShort: height <= 740,
    pictureHeight: Math.min(USUAL_PICTURE, Math.max(SMALLEST_PICTURE, height - rest)),
  };
}
