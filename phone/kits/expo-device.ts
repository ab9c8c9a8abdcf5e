export const isDevice = true;
export const osVersion = "15";

({ isDevice, osVersion }) satisfies Partial<typeof import("expo-device")>;
