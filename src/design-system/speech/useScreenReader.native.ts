import { AccessibilityInfo } from "react-native";
import { create } from "zustand";

const useLatest = create(() => ({ isOn: false }));
const remember = (isOn: boolean) => useLatest.setState({ isOn });
// From the start, since the first answer takes a moment.
AccessibilityInfo.addEventListener("screenReaderChanged", remember);
void AccessibilityInfo.isScreenReaderEnabled().then(remember);

/** Whether VoiceOver or TalkBack runs. Switch devices aren't told of. */
export const useScreenReader = (): boolean => useLatest(({ isOn }) => isOn);
