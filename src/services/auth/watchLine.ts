import { untilConnected } from "@/platform/network-status/untilConnected";

const LONGEST_WAIT = 20_000;

/**
 * To be called before a change is sent. What it returns is for its failure: it waits until the line is back, and tells
 * whether the change may have reached the server. Without a connection, nothing has left the device.
 */
export function watchLine(): () => Promise<boolean> {
  const wasConnected = untilConnected(0);
  return async () => {
    if (!(await wasConnected)) return false;
    await untilConnected(LONGEST_WAIT);
    return true;
  };
}
