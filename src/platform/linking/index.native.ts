import { Linking as SystemLinking } from "react-native";

import type { Linking } from "./types";

export const linking: Linking = {
  open: async (address) => void (await SystemLinking.openURL(address)),
  canOpen: (address) => SystemLinking.canOpenURL(address),
  openSettings: () => SystemLinking.openSettings(),
};
