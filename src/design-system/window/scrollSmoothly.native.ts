import type { ScrollView } from "react-native";

export function scrollSmoothly(view: ScrollView | null, target: { x?: number; y?: number }): void {
  view?.scrollTo({ ...target, animated: true });
}
