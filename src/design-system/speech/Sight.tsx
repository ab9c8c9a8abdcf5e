import { createContext, use, useLayoutEffect, useRef, type ReactNode, type RefObject } from "react";

const SightContext = createContext(true);
const LatestSightContext = createContext<RefObject<boolean>>({ current: true });

/** Says of everything inside whether the guest sees it: nothing lies over it, and its screen is the one in front. */
export function Sight({ value, children }: { value: boolean; children: ReactNode }) {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  }, [value]);
  return (
    <LatestSightContext value={latest}>
      <SightContext value={value}>{children}</SightContext>
    </LatestSightContext>
  );
}

export const useIsInSight = (): boolean => use(SightContext);

/** For what asks later: nothing is drawn anew when it changes. */
export const useLatestSight = (): RefObject<boolean> => use(LatestSightContext);
