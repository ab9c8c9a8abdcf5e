import { Suspense, useState, type ReactNode } from "react";

interface LateSheetProps {
  isOpen: boolean;
  /** A sheet made with `lazy`. */
  children: ReactNode;
}

/** Loads a sheet when it is first opened. From then on it stays, so that it can slide away and keep what it knows. */
export function LateSheet({ isOpen, children }: LateSheetProps) {
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen && !wasOpen) setWasOpen(true);
  return wasOpen ? <Suspense>{children}</Suspense> : null;
}
