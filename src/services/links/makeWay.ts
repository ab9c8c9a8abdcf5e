import { closeLayers, isAnythingOpen } from "@/design-system/modals/layerStack";

/** By then it has slid away. */
const GONE_AFTER_MS = 600;

let way: Promise<unknown> = Promise.resolve();

/**
 * Closes what lies over the screens, before a link opens the next one: iPhones lose a screen that comes over one that is
 * going. Router and services may bring the same link: both wait for the same moment.
 */
export function makeWay(): Promise<unknown> {
  if (isAnythingOpen()) way = new Promise((resolve) => setTimeout(resolve, GONE_AFTER_MS));
  closeLayers();
  return way;
}
