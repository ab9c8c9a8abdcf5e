import { useEffect, useState } from "react";

/** Longer than a finger needs that was already on its way to what stood there before. */
const SETTLE_MS = 500;

/** True for a moment after other content has taken the place of what was there. */
export function useHasJustChanged(content: string | undefined): boolean {
  const [settled, setSettled] = useState(content);
  if (settled === undefined && content !== undefined) setSettled(content);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(content), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [content]);
  return settled !== undefined && content !== settled;
}
