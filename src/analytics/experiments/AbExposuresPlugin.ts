import type { EnrichmentPlugin, ProductEvent } from "@/platform/product-analytics/types";

import { getActiveExposures } from "./exposures";

/** Adds the recent exposures to every product event, so that each chart can be split by variation. */
export class AbExposuresPlugin implements EnrichmentPlugin {
  name = "ab-exposures-plugin";
  type = "enrichment" as const;

  async setup() {}

  async execute(event: ProductEvent): Promise<ProductEvent> {
    // The service's own events.
    if (event.event_type.startsWith("$")) return event;
    try {
      const event_properties = { ...event.event_properties, ab_test_exposures: getActiveExposures() };
      return { ...event, event_properties };
    } catch {
      return event;
    }
  }
}
