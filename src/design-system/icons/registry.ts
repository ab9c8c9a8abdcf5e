import type { Layer } from "./drawings";
import { flags } from "./flags";
import { outlines } from "./outlines";
import { solids } from "./solids";

/** Every icon by name: an outline is its path alone. Amenity tables and remote records store these names. */
export const icons = { ...outlines, ...solids, ...flags } satisfies Record<string, string | Layer[]>;

export type IconName = keyof typeof icons;

export function isIconName(name: string): name is IconName {
  return Object.hasOwn(icons, name);
}

export function isFlag(name: IconName): boolean {
  return Object.hasOwn(flags, name);
}
