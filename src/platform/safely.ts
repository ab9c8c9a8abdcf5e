import { crashReporter } from "./crash-reporter";

const reported = new Set<string>();

/**
 * Makes a call to an outside service whose failure mustn't reach the caller. A kind of call that fails is reported
 * once in a launch: a vendor that is down would otherwise fill the reports.
 */
export async function safely(call: string, run: () => unknown): Promise<void> {
  try {
    await run();
  } catch (error) {
    if (reported.has(call)) return;
    reported.add(call);
    crashReporter.captureException(error, { tags: { context: call } });
  }
}
