import { captureSentryError } from "./captureSentryError";

/** Runs one task of several: its failure, at once or later, is reported and stops no other. */
export async function guarded(name: string, task: () => unknown): Promise<void> {
  try {
    await task();
  } catch (error) {
    captureSentryError(error, name);
  }
}
