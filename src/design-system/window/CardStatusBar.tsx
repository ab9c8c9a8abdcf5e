import { StatusBar } from "expo-status-bar";
import { Platform } from "react-native";

/** For a screen that iPhones show as a card: the clock stands above it on black, where a dark one can't be read. */
export const CardStatusBar = () => (Platform.OS === "ios" ? <StatusBar animated style="light" /> : null);
