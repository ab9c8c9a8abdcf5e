import { setTimeout as wait } from "node:timers/promises";

const PATIENCE_MS = 20_000;

/** Waits until what it asserts is true: machines differ in how long a page takes to come to rest. */
export async function eventually(assertion: () => Promise<void>): Promise<void> {
  const until = Date.now() + PATIENCE_MS;
  for (;;) {
    try {
      return await assertion();
    } catch (error) {
      if (Date.now() > until) throw error;
      await wait(100);
    }
  }
}
