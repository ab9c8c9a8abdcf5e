import type { ComponentType, ReactNode } from "react";
import { Defs } from "react-native-svg";

/** `Defs` with the children it takes: the package's browser types leave them out. */
export const SvgDefs = Defs as unknown as ComponentType<{ children: ReactNode }>;
