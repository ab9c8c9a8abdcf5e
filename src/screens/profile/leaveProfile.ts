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
 * From a page that ends a login or the change of a forgotten password: back to the checkout in which the guest had begun it,
 * else to the profile tab. Whatever else lies beneath has nothing to do with it.
 */
export function leaveProfile(page: Page): void {
  const root = page.getParent();
  const { routes, index } = root?.getState() ?? { routes: [], index: 0 };
  const beneath = routes.findLastIndex(({ name }) => name !== "profile");
  if (routes[beneath]?.name !== "(tunnel)") return router.dismissTo("/(tabs)/profile");
  root?.dispatch({ type: "POP", payload: { count: index - beneath } });
}
