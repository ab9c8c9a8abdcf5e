import { router } from "expo-router";

/** The part of the router's root stack that is needed here. */
interface RootStack {
  getState: () => { index: number; routes: readonly { name: string }[] };
  dispatch: (action: { type: string; payload: object }) => void;
}

interface Page {
  getParent: () => RootStack | undefined;
}

/**
 * From a page that ends a login or the change of a forgotten password: to the profile tab, unless that would cost the guest
 * the checkout in which they had begun it. Then all that lies beneath stays.
 */
export function leaveProfile(page: Page): void {
  const root = page.getParent();
  const { routes, index } = root?.getState() ?? { routes: [], index: 0 };
  if (!routes.some(({ name }) => name === "(tunnel)")) return router.dismissTo("/(tabs)/profile");
  const beneath = routes.findLastIndex(({ name }) => name !== "profile");
  root?.dispatch({ type: "POP", payload: { count: index - beneath } });
}
