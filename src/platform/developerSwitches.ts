import { settings } from "@/settings";

/** Reads one of the local back end's editable files, which stand in for the vendors' consoles in the browser build. */
export async function readDeveloperSwitches(
  name: "flags" | "remote-config",
): Promise<Record<string, string>> {
  const response = await fetch(`${settings.distributionApiHost}/_dev/${name}`);
  if (!response.ok) throw new Error(`The back end has no "${name}" to read (${response.status})`);
  return (await response.json()) as Record<string, string>;
}
