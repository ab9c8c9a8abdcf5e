import type { ReactNode } from "react";
import { FullWindowOverlay } from "react-native-screens";

/**
 * Only a view of the window itself lies above screens that iOS presents as modals. It also keeps VoiceOver inside,
 * so it must be there only while something is shown in it.
 */
export function WindowOverlay({ children }: { children: ReactNode }) {
  return <FullWindowOverlay>{children}</FullWindowOverlay>;
}
