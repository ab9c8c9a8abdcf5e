import { useEffect, useRef } from "react";

/** The hotel that the guest chose since the search began. */
export function useFreshSelection(search: unknown) {
  const chosen = useRef<number>(undefined);
  useEffect(() => {
    chosen.current = undefined;
  }, [search]);
  return { get: () => chosen.current, set: (hotelId: number) => void (chosen.current = hotelId) };
}
