type Listener = (state: { type: NetInfoStateType; isConnected: boolean }) => void;

export enum NetInfoStateType {
  unknown = "unknown",
  wifi = "wifi",
}

/** At first the system can't tell, and the kit makes of that what it says here. */
export function addEventListener(listener: Listener) {
  let isListening = true;
  listener({ type: NetInfoStateType.unknown, isConnected: false });
  queueMicrotask(() => {
    if (isListening) listener({ type: NetInfoStateType.wifi, isConnected: true });
  });
  return () => void (isListening = false);
}

export const configure = () => {};
