/** The page stays open for days: prices older than this are asked for anew when the guest comes back to it. */
export const HOME_FRESH_MS = 60 * 60_000;
