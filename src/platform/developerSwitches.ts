import { settings } from "@/settings";

/** Reads one of the local back end's editable files, which stand in for the vendors' consoles in the browser build. */
export async function readDeveloperSwitches(
  name: "flags" | "remote-config",
): Promise<Record<string, unknown>> {
  const response = await fetch(`${settings.distributionApiHost}/_dev/${name}`);
  if (!response.ok) throw new Error(`The back end has no "${name}" to read (${response.status})`);
  const values: unknown = await response.json();
  if (typeof values !== "object" || values === null) throw new Error(`"${name}" holds no values`);
  return values as Record<string, unknown>;
}
