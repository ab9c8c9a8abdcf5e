import { impactAsync, ImpactFeedbackStyle } from "expo-haptics";

import { safely } from "../safely";
import type { Haptics } from "./types";

export const haptics: Haptics = {
  lightImpact: () => safely("haptics", () => impactAsync(ImpactFeedbackStyle.Light)),
};
