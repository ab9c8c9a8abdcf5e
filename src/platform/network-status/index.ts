import type { NetworkStatus } from "./types";

/** What the browser itself says: a stopped back end alone doesn't count as offline. */
export const networkStatus: NetworkStatus = {
  subscribe(listener) {
    const report = () => listener({ isConnected: navigator.onLine });
    window.addEventListener("online", report);
    window.addEventListener("offline", report);
    report();
    return () => {
      window.removeEventListener("online", report);
      window.removeEventListener("offline", report);
    };
  },
};
