import * as Location from "expo-location";
import { NativeModules } from "react-native";

import type { DevicePosition, Position } from "./types";

const toPosition = ({ coords }: Location.LocationObject): DevicePosition => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
});

const getPermission = async () => (await Location.getForegroundPermissionsAsync()).status;

export const position: Position = {
  getPermission,
  // Android alone knows: it wants a reason shown after the first refusal. The location kit also counts a permission that
  // was given for one time, and has run out, as refused once.
  isNextRefusalFinal: async () =>
    NativeModules.PermissionsAndroid?.shouldShowRequestPermissionRationale(
      "android.permission.ACCESS_COARSE_LOCATION",
    ) ?? false,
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
