import type { ReactNode } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { ScrollPage } from "./ScrollPage";

/** The page of a form, with room at its sides. */
export function FormPage({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollPage contentStyle={{ paddingHorizontal: 20, paddingTop: 8, paddingBottom: bottom + 24 }}>
      {children}
    </ScrollPage>
  );
}
