import { captureSentryError } from "@/errors/captureSentryError";
import { tellGeneralFailure } from "@/services/tellGeneralFailure";

/** An extra that the guest chose isn't on the order after all. */
export function tellAddonFailure(error: unknown): void {
  captureSentryError(error, "Error while updating addons");
  tellGeneralFailure(error);
}
