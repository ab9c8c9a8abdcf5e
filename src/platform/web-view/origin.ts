import type { PageBridge } from "./types";

/** As "https://www.zelmor.example"; undefined for what is no web address. */
export function originOf(address: string): string | undefined {
  try {
    const { protocol, origin } = new URL(address);
    return protocol === "https:" || protocol === "http:" ? origin : undefined;
  } catch {
    return undefined;
  }
}

export function takesPart({ site }: PageBridge, address: string): boolean {
  const origin = originOf(site);
  return origin !== undefined && originOf(address) === origin;
}
