import { createContext, use } from "react";

const SightContext = createContext(true);

/** Says of everything inside whether the guest sees it: nothing lies over it, and its screen is the one in front. */
export const Sight = SightContext.Provider;

export const useIsInSight = (): boolean => use(SightContext);
