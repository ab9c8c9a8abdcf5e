import { act, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { create } from "zustand";

import { HomeScreen } from "./HomeScreen";
import { HomeSection } from "./HomeSection";

jest.mock("expo-router", () => ({
  useRouter: () => ({}),
  useFocusEffect: (effect: () => void) => require("react").useEffect(effect, [effect]),
}));

/** What each section got: a text to show, nothing, or an odd record. */
const useAnswers = create<{ stay?: string; deals?: string }>(() => ({}));

function MockSection({ name }: { name: "stay" | "deals" }) {
  const answer = useAnswers((answers) => answers[name]);
  if (answer === "odd") throw new Error("An odd record");
  return <HomeSection isReady={answer !== undefined}>{answer && <Text>{answer}</Text>}</HomeSection>;
}
const MockOutline = () => <Text>Outline of the deals</Text>;
jest.mock("./sections", () => ({
  HOME_SECTIONS: [
    { name: "stay", Section: () => <MockSection name="stay" /> },
    { name: "deals", Section: () => <MockSection name="deals" />, Skeleton: () => <MockOutline /> },
  ],
}));

const answer = (answers: { stay?: string; deals?: string }) => act(async () => useAnswers.setState(answers));
const pass = (duration: number) => act(async () => void (await jest.advanceTimersByTimeAsync(duration)));
const isCovered = () => screen.queryByTestId("home-skeleton") !== null;

beforeEach(() => {
  jest.useFakeTimers();
  useAnswers.setState({}, true);
  render(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <HomeScreen askPushNotificationPermission={false} />
    </SafeAreaInsetsContext>,
  );
});
afterEach(() => jest.useRealTimers());

test("the skeleton goes with the last answer and doesn't come back", async () => {
  await answer({ deals: "Deals" });
  expect(isCovered()).toBe(true);
  await answer({ stay: "" });
  expect(isCovered()).toBe(false);
  await answer({ stay: undefined });
  expect(isCovered()).toBe(false);
});

test.each(["Deals", ""])(
  "the skeleton waits 4 s at most; then a late section has its own until it answers: %j",
  async (deals) => {
    await pass(3999);
    expect(isCovered()).toBe(true);
    await pass(1);
    expect(isCovered()).toBe(false);
    const outline = () => screen.queryByText("Outline of the deals");
    expect(outline()).toBeTruthy();
    await answer({ deals });
    expect([!!outline(), !!screen.queryByText("Deals")]).toEqual([false, deals !== ""]);
  },
);

test("a section that can't be drawn is left out alone, until the guest comes back", async () => {
  const hear = jest.spyOn(console, "error").mockImplementation();
  await answer({ stay: "odd", deals: "Deals" });
  expect(isCovered()).toBe(false);
  expect(screen.getByText("Deals")).toBeTruthy();

  useAnswers.setState({ stay: "Your stay" });
  expect(screen.queryByText("Your stay")).toBeNull();
  await act(async () => void document.dispatchEvent(new Event("visibilitychange")));
  expect(await screen.findByText("Your stay")).toBeTruthy();
  hear.mockRestore();
});
