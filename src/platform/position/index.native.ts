import * as Location from "expo-location";

import type { DevicePosition, Position } from "./types";

const toPosition = ({ coords }: Location.LocationObject): DevicePosition => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
});

export const position: Position = {
  getPermission: async () => (await Location.getForegroundPermissionsAsync()).status,
  requestPermission: async () => (await Location.requestForegroundPermissionsAsync()).status,
  async isPrecise() {
    const { granted, ios, android } = await Location.getForegroundPermissionsAsync();
    return granted && (ios?.accuracy === "full" || android?.accuracy === "fine");
  },
  async getLastKnown() {
    const location = await Location.getLastKnownPositionAsync();
    return location ? toPosition(location) : undefined;
  },
  getCurrent: async () =>
    toPosition(await Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.Balanced })),
};
