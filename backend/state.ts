/** Everything the back end remembers. It lives in memory, starts from the seed and goes back to it on a reset. */
export interface BackendState {
  readonly startedAt: Date;
}

export function createState(now: Date): BackendState {
  return { startedAt: now };
}
