import { Linking } from "react-native";

/** On iPhones the router learns here by which link the app was opened, on Android from React Native. */
export const getLinkingURL = (): string | null => null;

export const clearInitialURL = () => undefined;

export const createURL = (path: string) => `zelmor://${path}`;
export const openURL = (url: string) => Linking.openURL(url);
export const addEventListener: typeof Linking.addEventListener = (type, listener) =>
  Linking.addEventListener(type, listener);

({ getLinkingURL, clearInitialURL, createURL }) satisfies Partial<typeof import("expo-linking")>;
