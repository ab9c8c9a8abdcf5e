import * as Location from "expo-location";

import type { DevicePosition, Position } from "./types";

const toPosition = ({ coords }: Location.LocationObject): DevicePosition => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
});

const getPermission = async () => (await Location.getForegroundPermissionsAsync()).status;

export const position: Position = {
  getPermission,
  async isNextRefusalFinal() {
    // Android alone says so. A permission that was given for one time, and has run out, counts as refused there, but
    // not as one to be asked for again, though it can be.
    const { status, canAskAgain } = await Location.getForegroundPermissionsAsync();
    return status === "denied" && canAskAgain;
  },
  async requestPermission() {
    // Android would ask guests who share only the area for the exact place, again and again.
    const permission = await getPermission();
    return permission === "granted"
      ? permission
      : (await Location.requestForegroundPermissionsAsync()).status;
  },
  async isPrecise() {
    const { granted, ios, android } = await Location.getForegroundPermissionsAsync();
    return granted && (ios?.accuracy === "full" || android?.accuracy === "fine");
  },
  async getLastKnown(maxAge) {
    const location = await Location.getLastKnownPositionAsync({ maxAge });
    return location ? toPosition(location) : undefined;
  },
  getCurrent: async () =>
    toPosition(
      await Location.getCurrentPositionAsync({
        accuracy: Location.Accuracy.Balanced,
        // Or Android asks for a location that is switched off, whether the guest wants to be found or not.
        mayShowUserSettingsDialog: false,
      }),
    ),
  // Only Android has such a question.
  switchOn: Location.enableNetworkProviderAsync,
};
