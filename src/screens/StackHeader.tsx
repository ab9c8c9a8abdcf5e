import { ScreenHeader, type ScreenHeaderProps } from "@/design-system/headers/ScreenHeader";
import { usePageName } from "@/design-system/speech/usePageName";

import { WhileInFront } from "./ScreenBoundary";

interface StackHeaderProps extends ScreenHeaderProps {
  /** Of a page that shows none, for those who hear it. */
  name?: string;
}

/** The header of a screen that is closed rather than left. A stack draws it outside of its `screenLayout`. */
export function StackHeader({ name, ...header }: StackHeaderProps) {
  return (
    <WhileInFront>
      <Name>{name ?? header.title}</Name>
      <ScreenHeader {...header} />
    </WhileInFront>
  );
}

function Name({ children }: { children: string | undefined }) {
  usePageName(children);
  return null;
}
