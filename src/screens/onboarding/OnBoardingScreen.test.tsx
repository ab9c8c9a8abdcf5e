import { act, render } from "@testing-library/react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";

import { permissions } from "@/platform/permissions";

import { OnBoardingScreen } from "./OnBoardingScreen";

jest.mock("expo-router", () => ({
  useFocusEffect: (effect: () => void) => require("react").useEffect(effect, [effect]),
}));

const NO_INSETS = { top: 0, bottom: 0, left: 0, right: 0 };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ["leaves at once", 999, 0],
  ["stays", 1000, 1],
  ["sees the screen again in the same launch", 1000, 0],
])("a guest who %s is asked for notifications (%i ms: %i times)", async (_case, stay, times) => {
  const request = jest.spyOn(permissions, "request").mockResolvedValue("denied");
  const { unmount } = render(
    <SafeAreaInsetsContext value={NO_INSETS}>
      <OnBoardingScreen />
    </SafeAreaInsetsContext>,
  );
  await act(async () => void (await jest.advanceTimersByTimeAsync(stay)));
  unmount();
  await jest.advanceTimersByTimeAsync(5000);
  expect(request).toHaveBeenCalledTimes(times);
  request.mockRestore();
});
