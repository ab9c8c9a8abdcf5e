/** A service may deliver one link twice in quick succession: what comes within a second of the last is dropped. */
export function onceASecond<Value>(take: (value: Value) => void): (value: Value) => void {
  let lastAt = -Infinity;
  return (value) => {
    const now = Date.now();
    if (now - lastAt < 1000) return;
    lastAt = now;
    take(value);
  };
}
