const permission = async () => ({
  status: "granted",
  granted: true,
  canAskAgain: true,
  ios: { accuracy: "full" },
});
const position = async () => ({ coords: { latitude: 48.8566, longitude: 2.3522 } });

export { permission as getForegroundPermissionsAsync, permission as requestForegroundPermissionsAsync };
export { position as getCurrentPositionAsync, position as getLastKnownPositionAsync };
export const Accuracy = { Balanced: 3 };
export const enableNetworkProviderAsync = async () => {};
