import { useEffect, useState } from "react";

import { networkStatus } from "@/platform/network-status";

/** The device says that it has no connection. A server that can't be reached is something else. */
export function useIsOffline(): boolean {
  const [isOffline, setOffline] = useState(false);
  useEffect(() => networkStatus.subscribe(({ isConnected }) => setOffline(isConnected === false)), []);
  return isOffline;
}
