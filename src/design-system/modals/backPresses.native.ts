import { BackHandler } from "react-native";

/** Android's back button or gesture. A handler that answers true has dealt with it. */
export function subscribeToBack(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener("hardwareBackPress", handler);
  return () => subscription.remove();
}
