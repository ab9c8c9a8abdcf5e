/** The one incoming link that waits to be routed; a newer one takes its place. */
import { create } from "zustand";

export interface Deeplink {
  /** Without scheme, host, leading slash and query. */
  path: string;
  /** The query: "true", "false" and numeric texts arrive as flags and numbers. */
  params: Record<string, unknown>;
  /** The router has the address as well, and is on its way to the screen that takes the link. */
  isWithRouter?: boolean;
  /** The link's whole address, where the app has no screen for it: a browser shows the page. */
  page?: string;
  /** The link that led to the installation. */
  isDeferred?: boolean;
  /** The app was opened without a path; the root layout routes the record itself. */
  needsRootNavigation?: boolean;
}

interface DeeplinkState {
  deeplink: Deeplink | null;
  /** Any link has reached the app since its guest last left it, be it one that the router opens by itself. */
  hasHadLink: boolean;
  /** What the router opens first. On phones it can't say so itself before it has drawn that; "" is the root. */
  launchPath: string;
  updateDeeplink: (deeplink: Deeplink) => void;
  resetDeeplink: () => void;
}

export const useDeeplinkStore = create<DeeplinkState>((set) => ({
  deeplink: null,
  hasHadLink: false,
  launchPath: "",
  updateDeeplink: (deeplink) => set({ deeplink, hasHadLink: true }),
  resetDeeplink: () => set({ deeplink: null }),
}));
