import type { Screenshots } from "./types";

/** Browsers tell only of the key. */
export const screenshots: Screenshots = {
  subscribe(listener) {
    const onKeyUp = (event: KeyboardEvent) => {
      if (event.key === "PrintScreen") listener();
    };
    document.addEventListener("keyup", onKeyUp);
    return () => document.removeEventListener("keyup", onKeyUp);
  },
};
