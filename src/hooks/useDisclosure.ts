import { useCallback, useState } from "react";

/** Something that is open or closed. Both setters stay the same from draw to draw. */
export function useDisclosure(isInitiallyOpen = false) {
  const [isOpen, setOpen] = useState(isInitiallyOpen);
  const open = useCallback(() => setOpen(true), []);
  const close = useCallback(() => setOpen(false), []);
  return { isOpen, open, close };
}
