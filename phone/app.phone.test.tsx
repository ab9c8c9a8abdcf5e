import path from "node:path";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { captureException, captureMessage } from "@sentry/react-native";
import { act, configure, render, screen, userEvent, waitFor } from "@testing-library/react-native";
import { ExpoRoot } from "expo-router";
import requireContext from "expo-router/build/testing-library/require-context-ponyfill";
import { DeviceEventEmitter, Platform } from "react-native";

import { openModal } from "@/design-system/modals/modalStack";

import { connectBackend } from "./backend";

const SOON = { timeout: 10_000 };
/** An id where words should be. */
const RAW_ID = /^[a-z][\w-]*(\.[\w-]+)+$/;

beforeAll(() => {
  // On a phone, what lies over the screens leaves the view that hides them from screen readers; here it stays inside.
  configure({ defaultIncludeHiddenElements: true });
  // The back end answers in real time.
  jest.useFakeTimers({ doNotFake: ["nextTick", "queueMicrotask", "setImmediate"] });
  // Routes load at once, as in a built app.
  process.env.EXPO_ROUTER_IMPORT_MODE = "sync";
  connectBackend();
});

it("starts, shows hotels, and draws an alert over a sheet", async () => {
  const complaints = jest.spyOn(console, "error");
  await AsyncStorage.setItem("hasDoneOnboarding", "true");
  await render(<ExpoRoot context={requireContext(path.resolve("app"))} location="/" />);
  const guest = userEvent.setup({ advanceTimers: jest.advanceTimersByTimeAsync });

  // The consent notice is a sheet, and the first thing that a guest sees.
  const decline = await screen.findByRole("button", { name: "Tout refuser" }, SOON);
  await act(() => openModal("DSModal", { title: "An alert", buttons: [{ label: "Fine" }] }));
  const fine = await screen.findByRole("button", { name: "Fine" }, SOON);
  if (Platform.OS === "android") await act(() => DeviceEventEmitter.emit("hardwareBackPress"));
  else await guest.press(fine);
  await waitFor(() => expect(screen.queryByText("An alert")).toBeNull(), SOON);
  await guest.press(decline);

  expect((await screen.findAllByTestId("MAP_SEARCH_LIST_ITEM_CARD", {}, SOON)).length).toBeGreaterThan(1);
  expect(screen.queryAllByText(RAW_ID)).toEqual([]);

  await guest.press(screen.getByText("Connexion"));
  await screen.findByTestId("PROFILE_LOGIN_ENTRY_BTN", {}, SOON);
  expect(screen.queryAllByText(RAW_ID)).toEqual([]);

  for (const report of [captureException, captureMessage, complaints])
    expect(jest.mocked(report).mock.calls).toEqual([]);
}, 60_000);
