import { useEffect, useState } from "react";

/** As long as phones wait for the second tap of a double one, and no shorter than any layer takes to come. */
const SECOND_TAP_MS = 300;

/** For the parts of a layer that a second tap on what opened it would press by accident. */
export function useHasSettled(): boolean {
  const [hasSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), SECOND_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return hasSettled;
}
