interface FingerListeners {
  onTouchStart: () => void;
  onTouchEnd: () => void;
}

/** A turning wheel sends an event for each notch. */
const WHEEL_REST = 150;
const MAP_KEYS = ["ArrowUp", "ArrowDown", "ArrowLeft", "ArrowRight", "+", "-", "="];

/** Whatever moves the map by hand counts as a finger: a touch, a held mouse button or key, a turning wheel. */
export function watchFingers(
  element: HTMLElement,
  { onTouchStart, onTouchEnd }: FingerListeners,
): () => void {
  const held = new Set<string>();
  let wheelTimer: ReturnType<typeof setTimeout> | undefined;

  function press(finger: string) {
    const isFirst = held.size === 0;
    held.add(finger);
    if (isFirst) onTouchStart();
  }

  function release(finger: string) {
    if (held.delete(finger) && held.size === 0) onTouchEnd();
  }

  const stop = new AbortController();
  const { signal } = stop;
  const passive = { signal, passive: true };
  element.addEventListener("pointerdown", ({ pointerId }) => press(`pointer ${pointerId}`), passive);
  element.addEventListener("keydown", ({ key }) => MAP_KEYS.includes(key) && press("key"), passive);
  element.addEventListener(
    "wheel",
    () => {
      press("wheel");
      clearTimeout(wheelTimer);
      wheelTimer = setTimeout(() => release("wheel"), WHEEL_REST);
    },
    passive,
  );
  // A finger can leave the map before it is lifted.
  for (const name of ["pointerup", "pointercancel"] as const) {
    window.addEventListener(name, ({ pointerId }) => release(`pointer ${pointerId}`), passive);
  }
  window.addEventListener("keyup", () => release("key"), passive);
  window.addEventListener("blur", () => [...held].forEach(release), passive);

  return () => {
    clearTimeout(wheelTimer);
    stop.abort();
  };
}
