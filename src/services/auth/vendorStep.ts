import { captureSentryError } from "@/errors/captureSentryError";

/** One outside service's part in signing in or out: its failure is reported and stops nothing else. */
export function vendorStep(name: string, step: () => unknown): void {
  try {
    step();
  } catch (error) {
    captureSentryError(error, `Telling ${name} who is signed in`);
  }
}
