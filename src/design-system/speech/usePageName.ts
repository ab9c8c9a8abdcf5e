import { useState } from "react";
import { Platform } from "react-native";

import { useSpoken } from "./useSpoken";

/** A page that opens is silent on Android: there it says its name, once. iPhones turn to a new page by themselves. */
export function usePageName(name: string | undefined): void {
  const [first] = useState(name);
  useSpoken(Platform.OS === "android" && first, "polite");
}
