import { networkStatus } from ".";

/** Reports whenever the device has a connection again, until the returned function is called. */
export function onReconnect(listener: () => void): () => void {
  let wasOffline = false;
  return networkStatus.subscribe(({ isConnected }) => {
    const isOffline = isConnected === false;
    if (wasOffline && !isOffline) listener();
    wasOffline = isOffline;
  });
}
