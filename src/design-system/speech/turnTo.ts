/** Browsers' screen readers find their way by themselves. */
export function turnTo(_element: unknown): void {}
