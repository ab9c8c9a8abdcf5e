import { DSText, type DSTextProps } from "@/design-system/text/DSText";

import { useSpoken } from "./useSpoken";
import type { Urgency } from "./useSpoken.types";

interface SpokenTextProps extends DSTextProps {
  children: string;
  urgency?: Urgency;
}

/** A text that is heard as soon as it appears: why something didn't work, for instance. */
export function SpokenText({ urgency, ...text }: SpokenTextProps) {
  return <DSText {...useSpoken(text.children, urgency)} {...text} />;
}
