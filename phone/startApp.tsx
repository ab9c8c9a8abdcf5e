import path from "node:path";

import AsyncStorage from "@react-native-async-storage/async-storage";
import { configure, render, screen } from "@testing-library/react-native";
import * as ExpoLinking from "expo-linking";
import { ExpoRoot } from "expo-router";
import requireContext from "expo-router/build/testing-library/require-context-ponyfill";

import { connectBackend, getBackendTime } from "./backend";
import { setLaunchLink } from "./mainThread";

/** Generous, since the back end answers in real time; the app's own waiting takes none. */
export const SOON = { timeout: 30_000 };

/** A test compiles and starts the whole app: half a minute on a quiet machine, many times that on a busy one. */
export const PHONE_LIMIT = 600_000;

export const routes = requireContext(path.resolve("app"));

/**
 * Opened by a link where there is one. The router asks the system for it: handed a `location`, as in browsers, it would
 * know at once.
 */
export function drawApp(link: string | null = null) {
  jest.spyOn(ExpoLinking, "getLinkingURL").mockReturnValue(link);
  setLaunchLink(link);
  return render(<ExpoRoot context={routes} />);
}

/** Starts the app on a device that holds `stored`. Once for a test file: the app remembers that it has started. */
export async function startApp(stored: Record<string, string>, link?: string): Promise<void> {
  // On a phone, what lies over the screens leaves the view that hides them from screen readers; here it stays inside.
  configure({ defaultIncludeHiddenElements: true });
  jest.useFakeTimers({ now: getBackendTime(), doNotFake: ["nextTick", "queueMicrotask", "setImmediate"] });
  // Routes load at once, as in a built app.
  process.env.EXPO_ROUTER_IMPORT_MODE = "sync";
  connectBackend();
  for (const [key, value] of Object.entries(stored)) await AsyncStorage.setItem(key, value);
  await drawApp(link);
}

/** Ids that stand where words should be. */
export const findRawIds = () =>
  screen.queryAllByText(/^[a-z][\w-]*(\.[\w-]+)+$/).map(({ children }) => children.join(""));
