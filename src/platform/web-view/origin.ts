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

export const originsOf = ({ sites }: PageBridge): string[] =>
  sites.map(originOf).filter((origin) => origin !== undefined);

export function takesPart(bridge: PageBridge, address: string): boolean {
  const origin = originOf(address);
  return origin !== undefined && originsOf(bridge).includes(origin);
}
