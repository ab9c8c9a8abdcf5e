import { useEffect, useEffectEvent, useRef } from "react";

const PATIENCE = 5_000;

/**
 * Gives the function that reports the map as loaded, once. A map whose pictures are slow to come is reported too: the
 * hotel search waits for it.
 */
export function useLoadReport(onLoad: () => void): () => void {
  const isReported = useRef(false);

  function report() {
    if (isReported.current) return;
    isReported.current = true;
    onLoad();
  }

  const reportLate = useEffectEvent(report);
  useEffect(() => {
    const timer = setTimeout(() => reportLate(), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  return report;
}
