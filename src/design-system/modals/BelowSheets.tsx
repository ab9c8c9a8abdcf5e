import type { ReactNode } from "react";

/** In browsers, what lies below a sheet can still be reached. */
export const BelowSheets = ({ children }: { children: ReactNode }) => children;
