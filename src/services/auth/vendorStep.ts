import { guarded } from "@/errors/guarded";

/** One outside service's part in signing in or out: its failure is reported and stops nothing else. */
export function vendorStep(name: string, step: () => unknown): void {
  void guarded(`Telling ${name} who is signed in`, step);
}
