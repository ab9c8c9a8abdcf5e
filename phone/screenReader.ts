import { act } from "@testing-library/react-native";
import { AccessibilityInfo } from "react-native";

type Listening = [event: string, listener: (isOn: boolean) => void];

/** As the system tells of it. */
export const switchScreenReader = (isOn: boolean) =>
  act(async () => {
    const calls = jest.mocked(AccessibilityInfo.addEventListener).mock.calls as unknown as Listening[];
    for (const [event, listener] of calls) if (event === "screenReaderChanged") listener(isOn);
  });
