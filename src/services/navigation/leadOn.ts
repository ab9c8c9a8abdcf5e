import { Platform } from "react-native";

/**
 * For a screen that leads on as soon as its guest comes back to it. Phones do so in the same moment, and nothing of it is seen.
 * A browser first has to note its own step back: otherwise its history ends up one page too far. Returns what calls it off.
 */
export function leadOn(lead: () => void): () => void {
  if (Platform.OS === "web") {
    const timer = setTimeout(lead);
    return () => clearTimeout(timer);
  }
  lead();
  return () => {};
}
