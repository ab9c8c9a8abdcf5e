import type { RefObject } from "react";
import { Keyboard, type Text, type View } from "react-native";

import { turnTo } from "@/design-system/speech/turnTo";

interface Press {
  element: RefObject<View | Text | null>;
  /** Whether the guest sees it. */
  sight: RefObject<boolean>;
}

/** The system tells nobody where its screen reader is: most often, at what was pressed last. */
let lastPress: Press | undefined;

export function notePress(element: Press["element"], sight: Press["sight"]): void {
  lastPress = { element, sight };
}

/** What opened a layer that closed under another one: the guest comes back to it when that has closed, too. */
let awaitedOpener: Press | undefined;

/** Until then the system has dropped what was closed, and looked for another place by itself. */
const RETURN_MS = 100;

/**
 * Remembers what opened a layer; the result leads the screen reader back to it, unless the guest has gone on. An open
 * keyboard is closed: it would go on writing into the field that is now covered.
 */
export function rememberFocus(): () => void {
  Keyboard.dismiss();
  const opener = lastPress;
  return () => {
    setTimeout(returnTo, RETURN_MS, opener);
  };
}

function returnTo(opener: Press | undefined): void {
  const place = opener?.element.current ? opener : awaitedOpener;
  awaitedOpener = undefined;
  if (!place?.element.current) return;
  if (!place.sight.current) {
    awaitedOpener = place;
    return;
  }
  lastPress = place;
  turnTo(place.element.current);
}
