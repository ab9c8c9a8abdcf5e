const handlers: (() => boolean)[] = [];

function onKeyDown(event: KeyboardEvent): void {
  // Escape also ends the composition of an accented or Chinese character.
  if (event.key !== "Escape" || event.isComposing || event.defaultPrevented) return;
  const isHandled = handlers.toReversed().some((handler) => handler());
  if (isHandled) event.preventDefault();
}

/** The browser's counterpart of the back button is Escape. A handler that answers true has dealt with it. */
export function subscribeToBack(handler: () => boolean): () => void {
  if (handlers.length === 0) document.addEventListener("keydown", onKeyDown);
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
    if (handlers.length === 0) document.removeEventListener("keydown", onKeyDown);
  };
}
