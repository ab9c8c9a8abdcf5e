import { Linking as SystemLinking } from "react-native";

import { journal } from "../journal";
import type { Linking } from "./types";

export const linking: Linking = {
  async open(address) {
    journal.write({ service: "linking", name: "open", payload: { address } });
    await SystemLinking.openURL(address);
  },
  canOpen: (address) => SystemLinking.canOpenURL(address),
  async openSettings() {
    journal.write({ service: "linking", name: "open-settings" });
  },
};
