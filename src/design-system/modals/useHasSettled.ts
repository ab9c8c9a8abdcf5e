import { useEffect, useState } from "react";

/** As long as phones wait for the second tap of a double one, and no shorter than any layer takes to come. */
const SECOND_TAP_MS = 300;

/** Whether it has been so for long enough: a second tap until then is meant for what was there before. */
export function useHasSettled(isSo: boolean): boolean {
  const [hasSettled, setSettled] = useState(false);
  useEffect(() => {
    if (!isSo) return;
    const timer = setTimeout(() => setSettled(true), SECOND_TAP_MS);
    return () => {
      clearTimeout(timer);
      setSettled(false);
    };
  }, [isSo]);
  return hasSettled;
}
