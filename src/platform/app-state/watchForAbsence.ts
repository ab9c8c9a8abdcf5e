import { appState } from ".";

/**
 * Notes whether the app has been out of sight, also before the call: phones then cut off what is under way and hold back
 * timers, which says nothing of the line, and nobody waited.
 */
export function watchForAbsence() {
  const absence = { isNoted: appState.current() === "background", stop: () => {} };
  absence.stop = appState.subscribe((state) => {
    absence.isNoted ||= state === "background";
  });
  return absence;
}
