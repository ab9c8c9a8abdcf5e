import { lazy, Suspense } from "react";

import { TabScreenContainer } from "@/screens/tabs/TabScreenContainer";

/** Few markets have it, and no launch begins with it. */
const LumivaleScreen = lazy(async () => ({
  default: (await import("@/screens/lumivale/LumivaleScreen")).LumivaleScreen,
}));

export default function LumivaleRoute() {
  return (
    <TabScreenContainer ground={null}>
      <Suspense>
        <LumivaleScreen />
      </Suspense>
    </TabScreenContainer>
  );
}
