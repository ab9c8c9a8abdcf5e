import * as SplashScreen from "expo-splash-screen";

import { safely } from "../safely";
import type { Splash } from "./types";

export const splash: Splash = {
  hold: () => void safely("splash hold", () => SplashScreen.preventAutoHideAsync()),
  hide: () => void safely("splash hide", () => SplashScreen.hideAsync()),
};
