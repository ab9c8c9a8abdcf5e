/** Phones keep the caret in its place by themselves. */
export function keepCaret(): void {}
