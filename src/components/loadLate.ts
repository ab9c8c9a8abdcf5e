const RETRY_MS = 1000;

/**
 * Loads a part of the app that has a file of its own, for React's `lazy`, which would keep a failure for good. In a
 * browser the line may be gone just then: the part comes once it is back.
 */
export async function loadLate<Part>(load: () => Promise<Part>): Promise<Part> {
  for (;;) {
    try {
      return await load();
    } catch (error) {
      if (!isFileMissing(error)) throw error;
      await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
    }
  }
}

/** As Expo tells it. A file that came and can't run fails otherwise, and would again. */
const isFileMissing = (error: unknown): boolean =>
  error instanceof Error && error.name === "AsyncRequireError";
