import type { AddonDTO } from "@/api/schemas/addons";

/** What an experience holds beside the room, in a few words: "Massage • Breakfast". */
export const listPackagedAddons = (addons: readonly AddonDTO[] | null | undefined, room?: string): string =>
  [room, ...(addons ?? []).map(({ shortName }) => shortName)].filter(Boolean).join(" • ");
