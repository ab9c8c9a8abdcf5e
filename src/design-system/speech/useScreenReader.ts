/** Browsers tell nobody. */
export const useScreenReader = (): boolean => false;
