import type { Href } from "expo-router";

export interface ShownScreen {
  /** As its route is written: "/hotel/[slug]". */
  pathname: string;
  params: Record<string, unknown>;
}

/** The part of the router's state that is read here. */
export interface Stack {
  index?: number;
  routes: Route[];
}

interface Route {
  key?: string;
  name: string;
  params?: object;
  state?: Stack;
}

/** The screen beneath the topmost one, however deep in stacks of its own. */
export function findScreenBeneath(stack: Stack | undefined): ShownScreen | undefined {
  const only = stack?.routes.length === 1 ? stack.routes[0]?.state : undefined;
  // The router puts a root of its own around the app's.
  if (only) return findScreenBeneath(only);
  const route = stack?.routes[(stack.index ?? 0) - 1];
  return route && findShown(route);
}

function findShown({ name, params, state }: Route, above = ""): ShownScreen {
  const pathname = `${above}/${name}`;
  const inner = state?.routes[state.index ?? state.routes.length - 1];
  return inner ? findShown(inner, pathname) : { pathname, params: { ...params } };
}

/** The pages of one thing, and the parameter that names it. */
const NAMED_BY = new Map([
  ["/hotel/[slug]", "slug"],
  ["/reservation/details", "bookingUuid"],
]);

export function isSamePage({ pathname, params }: ShownScreen, href: Href): boolean {
  const name = NAMED_BY.get(pathname);
  if (!name || typeof href === "string" || href.pathname !== pathname) return false;
  const wanted: Record<string, unknown> = { ...href.params };
  return wanted[name] !== undefined && params[name] === wanted[name];
}
