import { useEffect, useEffectEvent, useState, type Dispatch, type SetStateAction } from "react";

/** A value, the same value once it has rested for the delay (in milliseconds), and the setter. */
export function useDebounce<Value>(
  initial: Value,
  delay = 300,
): [Value, Value, Dispatch<SetStateAction<Value>>] {
  const [value, setValue] = useState(initial);
  const [debounced, setDebounced] = useState(initial);

  // A new delay alone starts no timer.
  const startTimer = useEffectEvent(() => setTimeout(() => setDebounced(() => value), delay));
  useEffect(() => {
    const timer = startTimer();
    return () => clearTimeout(timer);
  }, [value]);

  return [value, debounced, setValue];
}
