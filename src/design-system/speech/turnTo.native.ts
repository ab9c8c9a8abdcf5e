import { AccessibilityInfo, type Text, type View } from "react-native";

/** Leads VoiceOver or TalkBack to an element, which has to be `accessible`. */
export function turnTo(element: View | Text | null | undefined): void {
  if (element) AccessibilityInfo.sendAccessibilityEvent(element, "focus");
}
