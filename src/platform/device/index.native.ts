import { nativeApplicationVersion } from "expo-application";
import { isDevice, osVersion } from "expo-device";
import { Platform } from "react-native";
import { getTotalMemory, getUsedMemory } from "react-native-device-info";

import type { Device } from "./types";

export const device: Device = {
  appVersion: nativeApplicationVersion ?? undefined,
  // React Native gives Android's API level instead.
  systemVersion: osVersion ?? String(Platform.Version),
  isPhysical: isDevice,
  async getMemory() {
    const [totalBytes, usedBytes] = await Promise.all([getTotalMemory(), getUsedMemory()]);
    return { totalBytes, usedBytes };
  },
};
