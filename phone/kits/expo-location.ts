import { permission } from "../permission";

const locationPermission = async () => ({ ...(await permission()), ios: { accuracy: "full" } });
const position = async () => ({ coords: { latitude: 48.8566, longitude: 2.3522 } });

export {
  locationPermission as getForegroundPermissionsAsync,
  locationPermission as requestForegroundPermissionsAsync,
};
export { position as getCurrentPositionAsync, position as getLastKnownPositionAsync };
export const Accuracy = { Balanced: 3 };
export const enableNetworkProviderAsync = async () => {};
