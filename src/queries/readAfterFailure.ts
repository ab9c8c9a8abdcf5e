import { isHttpFailure } from "@/api/clients";
import { isSureRefusal } from "@/errors/getFailureKind";
import { isNetworkUnavailable } from "@/errors/httpFailures";
import { appState } from "@/platform/app-state";
import { watchForAbsence } from "@/platform/app-state/watchForAbsence";
import { networkStatus } from "@/platform/network-status";
import { untilConnected } from "@/platform/network-status/untilConnected";

import { AT_WORK_FOR } from "./readOutcome";

const PERIOD = 2000;
const LONGEST_WAIT = 20_000;

/** How long to look for what can be sent again without harm: nobody waits longer for the answer to a tap. */
export const UNTIL_ASKED_AGAIN = 4000;

/** Failures of which the server has never heard. */
const unsent = new WeakSet<object>();
/** By failure, until when the server may be at work on what was sent, by `performance.now()`: nobody sets that clock. */
const endsOfWork = new WeakMap<object, number>();

/**
 * Sends what is to be done. Of a failure it notes when it came, and whether anything can have been done: not while the device
 * had no connection from beginning to end.
 * @param atWorkFor how long the server may be at work on it after that
 */
export async function sendChange<Result>(
  send: () => Promise<Result>,
  atWorkFor = AT_WORK_FOR,
): Promise<Result> {
  // Undefined while the device can't tell.
  let wasConnected: boolean | undefined;
  const unsubscribe = networkStatus.subscribe(({ isConnected }) => {
    wasConnected = wasConnected === true || isConnected !== false;
  });
  try {
    return await send();
  } catch (error) {
    endsOfWork.set(Object(error), performance.now() + atWorkFor);
    if (wasConnected === false && isNetworkUnavailable(error)) unsent.add(Object(error));
    throw error;
  } finally {
    unsubscribe();
  }
}

/** Whether the failure of `sendChange` leaves open what has happened. */
export const mayBeDone = (error: unknown): boolean => !isSureRefusal(error) && !unsent.has(Object(error));

/**
 * What became of something that `sendChange` failed to do with `error`: it may have been done all the same, or the server may
 * still be at work on it. Waits for the line, which may be down for both, and reads every two seconds until what is looked for
 * is there. That it isn't is believed of a reading alone that was made when the server can't be at work any more; after a
 * refusal, that is the first. Where it fails, nobody can tell, and this rejects.
 */
export async function readAfterFailure<Value>(
  error: unknown,
  read: () => Promise<Value>,
  isThere: (value: Value) => boolean,
): Promise<Value> {
  const isOpen = mayBeDone(error);
  const endOfWork = (isOpen && endsOfWork.get(Object(error))) || 0;
  // A device that says it has no connection may be mistaken.
  if (isOpen) await untilLineIsBack();
  for (;;) {
    const isLast = performance.now() >= endOfWork;
    try {
      const value = await read();
      if (isLast || isThere(value)) return value;
    } catch (failure) {
      // No answer in all the time that a reading has: another one would take as long.
      if (isLast || (isHttpFailure(failure) && failure.isOverdue)) throw failure;
    }
    await new Promise((resolve) => setTimeout(resolve, PERIOD));
  }
}

/**
 * While the app is out of sight nobody waits, and phones cut off what is under way: the time counts anew afterwards. Android
 * ends a wait that is over by then only after it has told that the app is back.
 */
async function untilLineIsBack(): Promise<void> {
  const absence = watchForAbsence();
  await untilConnected(LONGEST_WAIT);
  absence.stop();
  if (!absence.isNoted) return;
  await untilInSight();
  await untilLineIsBack();
}

async function untilInSight(): Promise<void> {
  let unsubscribe = () => {};
  await new Promise<void>((resolve) => {
    unsubscribe = appState.subscribe((state) => {
      if (state !== "background") resolve();
    });
    if (appState.current() !== "background") resolve();
  });
  unsubscribe();
}
