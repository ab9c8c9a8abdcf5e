import { useRef, useState } from "react";

/** Runs one task at a time: two quick presses both come before the button is drawn as busy. */
export function useOneAtATime() {
  const [isBusy, setBusy] = useState(false);
  const isUnderWay = useRef(false);

  async function run(task: () => Promise<void>): Promise<void> {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setBusy(true);
    await task().finally(() => {
      isUnderWay.current = false;
      setBusy(false);
    });
  }

  return { isBusy, run };
}
