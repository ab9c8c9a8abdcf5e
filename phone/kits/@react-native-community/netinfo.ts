type Listener = (state: { isConnected: boolean }) => void;

export function addEventListener(listener: Listener) {
  listener({ isConnected: true });
  return () => {};
}

export const configure = () => {};
