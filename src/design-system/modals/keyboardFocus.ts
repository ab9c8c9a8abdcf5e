/** Browsers know by themselves. */
export function notePress(..._press: unknown[]): void {}

/** Remembers what has the keyboard's focus; the result gives it back, unless something else took it meanwhile. */
export function rememberFocus(): () => void {
  const focused = document.activeElement;
  return () => {
    // A frame later what lay below is reachable again.
    requestAnimationFrame(() => {
      const isFree = !document.activeElement || document.activeElement === document.body;
      if (isFree && focused instanceof HTMLElement && focused.isConnected)
        focused.focus({ preventScroll: true });
    });
  };
}
