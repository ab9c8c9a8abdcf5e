import type { ReactNode } from "react";

/** Opens no method. */
export const AdyenCheckout = ({ children }: { children: ReactNode }) => children;
export const useAdyenCheckout = () => ({ start() {} });
export const ErrorCode = { canceled: "canceledByShopper" };
