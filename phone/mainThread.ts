import { Linking } from "react-native";

/** The phone's main thread makes the views, and answers for some of the system's modules: one thing after the other. */
export const mainThread = {
  busyMs: 0,
  run: (work: () => void): void => void setTimeout(work, mainThread.busyMs),
};

/** What the system says of the link that started the app. */
export function setLaunchLink(link: string | null): void {
  const ask = () => new Promise<string | null>((resolve) => mainThread.run(() => resolve(link)));
  jest.spyOn(Linking, "getInitialURL").mockImplementation(ask);
}
