import { createContext, use, useState, type ReactNode } from "react";
import type { Text } from "react-native";

import { useLatestSight } from "@/design-system/speech/Sight";
import { turnTo } from "@/design-system/speech/turnTo";
import type { DSTextProps } from "@/design-system/text/DSText";

import type { Section } from "./sections";

const createHeadings = () => new Map<Section, Text | null>();
const HeadingsContext = createContext(createHeadings());

/** Stands around a hotel's page and knows the headings to which its tabs lead. */
export function SectionHeadings({ children }: { children: ReactNode }) {
  const [headings] = useState(createHeadings);
  return <HeadingsContext value={headings}>{children}</HeadingsContext>;
}

/** For a section's own heading. Without a tab it is none: the same part stands elsewhere as well. */
export function useTabHeading(tab: Section | undefined): Pick<DSTextProps, "ref" | "accessible"> {
  const headings = use(HeadingsContext);
  return tab ? { accessible: true, ref: (heading) => void headings.set(tab, heading) } : {};
}

/** Takes a phone's screen reader along to a section: else it stays at the tab, and reads on from there. */
export function useTurnToHeading(): (tab: Section) => void {
  const headings = use(HeadingsContext);
  const sight = useLatestSight();
  return (tab) => {
    if (sight.current) turnTo(headings.get(tab));
  };
}
