import { isHttpFailure } from "@/api/clients";
import { isSureRefusal } from "@/errors/getFailureKind";
import { isNetworkUnavailable } from "@/errors/httpFailures";
import { appState } from "@/platform/app-state";
import { networkStatus } from "@/platform/network-status";
import { untilConnected } from "@/platform/network-status/untilConnected";

const READINGS = 5;
const PERIOD = 2000;
const LONGEST_WAIT = 20_000;

/** Failures of which the server has never heard. */
const unsent = new WeakSet<object>();

/** Sends what is to be done, and notes when it can't have been: the device had no connection from beginning to end. */
export async function sendChange<Result>(send: () => Promise<Result>): Promise<Result> {
  // Undefined while the device can't tell.
  let wasConnected: boolean | undefined;
  const unsubscribe = networkStatus.subscribe(({ isConnected }) => {
    wasConnected = wasConnected === true || isConnected !== false;
  });
  try {
    return await send();
  } catch (error) {
    if (wasConnected === false && isNetworkUnavailable(error)) unsent.add(Object(error));
    throw error;
  } finally {
    unsubscribe();
  }
}

/** Whether the failure of `sendChange` leaves open what has happened. */
export const mayBeDone = (error: unknown): boolean => !isSureRefusal(error) && !unsent.has(Object(error));

/**
 * What became of something that failed with `error`: it may have been done all the same, or the server may still be at work
 * on it. Waits for the line, which may be down for both, and reads every two seconds until what is looked for is there; after
 * a refusal once. The last reading decides: where it fails, nobody can tell, and this rejects.
 */
export async function readAfterFailure<Value>(
  error: unknown,
  read: () => Promise<Value>,
  isThere: (value: Value) => boolean,
): Promise<Value> {
  // A device that says it has no connection may be mistaken.
  let left = mayBeDone(error) && (await untilLineIsBack()) ? READINGS : 1;
  for (;;) {
    left -= 1;
    try {
      const value = await read();
      if (left === 0 || isThere(value)) return value;
    } catch (failure) {
      // No answer in all the time that a reading has: another one would take as long.
      if (left === 0 || (isHttpFailure(failure) && failure.isOverdue)) throw failure;
    }
    await new Promise((resolve) => setTimeout(resolve, PERIOD));
  }
}

/** While the app is out of sight nobody waits, and phones cut off what is under way: the time counts anew afterwards. */
async function untilLineIsBack(): Promise<boolean> {
  const isConnected = await untilConnected(LONGEST_WAIT);
  if (appState.current() !== "background") return isConnected;
  await untilInSight();
  return untilLineIsBack();
}

async function untilInSight(): Promise<void> {
  let unsubscribe = () => {};
  await new Promise<void>((resolve) => {
    unsubscribe = appState.subscribe((state) => {
      if (state !== "background") resolve();
    });
  });
  unsubscribe();
}
