/** Some launches are recorded as a whole, drawn by lot at the rate of the market's record. */
import { captureSentryError } from "@/errors/captureSentryError";
import { productAnalytics } from "@/platform/product-analytics";
import type { EnrichmentPlugin, ProductEvent } from "@/platform/product-analytics/types";
import { getRemoteConfig } from "@/vendors/remote-config/remoteConfig";

export interface ReplayDraw {
  sampled: boolean;
  /** From 0 to 1. */
  sampleRate: number;
  reason: "baseline";
}

/** `rate` comes from a remote record and may be anything; `random` gives a number from 0 to below 1. */
export function drawSessionReplay(rate: unknown, random: () => number): ReplayDraw {
  const sampleRate = typeof rate === "number" && rate > 0 ? Math.min(rate, 1) : 0;
  return { sampled: random() < sampleRate, sampleRate, reason: "baseline" };
}

/** Tells on every product event of a recorded launch how it was drawn. */
export class SessionReplayTagPlugin implements EnrichmentPlugin {
  name = "session-replay-tag-plugin";
  type = "enrichment" as const;

  constructor(private readonly draw: ReplayDraw) {}

  async setup() {}

  async execute(event: ProductEvent): Promise<ProductEvent> {
    const tags = { replay_reason: this.draw.reason, replay_sample_rate: this.draw.sampleRate };
    return { ...event, event_properties: { ...event.event_properties, ...tags } };
  }
}

/** Once a launch, after the remote configuration is active. Never rejects. */
export async function startSessionReplay(): Promise<void> {
  try {
    const draw = drawSessionReplay(getRemoteConfig()?.amplitude?.sessionReplaySampleRate, Math.random);
    if (!draw.sampled) return;
    // The launch is drawn already: all of it is recorded.
    await productAnalytics.startSessionReplay(1);
    await productAnalytics.addPlugin(new SessionReplayTagPlugin(draw));
  } catch (error) {
    captureSentryError(error, "Starting the session replay");
  }
}
