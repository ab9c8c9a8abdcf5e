/**
 * The keys of the device's ordinary storage as this launch found it. None at all means that the storage was wiped
 * (a reinstallation), while a phone's secure store may have kept its entries.
 *
 * The listing is asked for as soon as this module loads, and every persisted store's first write waits for it: a key
 * written by this launch must not make a wiped device look used.
 */
import { asyncStore } from "@/platform/async-store";

export const keysAtStart: Promise<readonly string[]> = (async () => asyncStore.getAllKeys())();

/** Settles with the listing, whether it succeeded or not. */
export const keysAtStartListed: Promise<void> = keysAtStart.then(
  () => undefined,
  () => undefined,
);
