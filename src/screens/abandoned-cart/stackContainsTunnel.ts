export interface NavigationState {
  routes: { key?: string; name: string; state?: NavigationState }[];
}

/** At any depth: a checkout that is open, or the confirmation that took its place. */
export const stackContainsTunnel = (state: NavigationState | undefined): boolean =>
  !!state?.routes.some((route) => route.name === "(tunnel)" || stackContainsTunnel(route.state));
