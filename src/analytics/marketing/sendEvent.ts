/** Sends one marketing event to the outside services that follow it. */
import { appAnalytics } from "@/platform/app-analytics";
import { attribution } from "@/platform/attribution";
import { engagement } from "@/platform/engagement";
import { productAnalytics } from "@/platform/product-analytics";
import { ensureBrazeInitialized } from "@/vendors/engagement/braze";

import type { EventName } from "./eventNames";

export type TagPayload = object;

const AF_PREFIX = /^af_/;

export function logTagError(error: unknown): void {
  console.error("[ZELMOR] Error sending marketing event: ", error);
}

/** Only the attribution service knows the prefix "af_". Nested values keep theirs. */
export function stripAfEventAndAttributeNames({
  eventName,
  input,
}: {
  eventName: string;
  input: TagPayload;
}) {
  const attributes = Object.entries(input).map(([name, value]) => [name.replace(AF_PREFIX, ""), value]);
  return {
    eventName: eventName.replace("af_", ""),
    input: Object.fromEntries(attributes) as Record<string, unknown>,
  };
}

/**
 * One service after the other, in this order, and each on its own: whatever happens at one of them, the event reaches
 * the others. Never rejects.
 */
export async function sendEvent(name: EventName, payload: TagPayload, isProductAnalyticsOnly = false) {
  const { eventName, input } = stripAfEventAndAttributeNames({ eventName: name, input: payload });
  const toProductAnalytics = () => productAnalytics.track(eventName, input);
  const toAll = [
    () => appAnalytics.logEvent(eventName, input),
    () => {
      ensureBrazeInitialized();
      engagement.logEvent(eventName, { commercial_type: "zelmor", ...input });
    },
    toProductAnalytics,
    () => attribution.logEvent(name, { ...payload }),
  ];
  for (const send of isProductAnalyticsOnly ? [toProductAnalytics] : toAll) {
    try {
      await send();
    } catch (error) {
      logTagError(error);
    }
  }
}
