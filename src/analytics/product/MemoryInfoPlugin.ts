import { device } from "@/platform/device";
import type { EnrichmentPlugin, ProductEvent } from "@/platform/product-analytics/types";

const BYTES_PER_GB = 1024 ** 3;
const toTwoDecimals = (value: number) => Math.round(value * 100) / 100;

/** Adds the device's memory figures to every product event. */
export class MemoryInfoPlugin implements EnrichmentPlugin {
  name = "memory-info-plugin";
  type = "enrichment" as const;

  async setup() {}

  async execute(event: ProductEvent): Promise<ProductEvent> {
    try {
      const { totalBytes, usedBytes } = await device.getMemory();
      const figures = totalBytes > 0 && {
        total_memory_gb: toTwoDecimals(totalBytes / BYTES_PER_GB),
        used_memory_percent: toTwoDecimals((usedBytes / totalBytes) * 100),
      };
      return { ...event, event_properties: { ...event.event_properties, ...figures } };
    } catch (error) {
      console.error("MemoryInfoPlugin error:", error);
      return event;
    }
  }
}
