import { LumivaleScreen } from "@/screens/lumivale/LumivaleScreen";
import { TabScreenContainer } from "@/screens/tabs/TabScreenContainer";

export default function LumivaleRoute() {
  return (
    <TabScreenContainer>
      <LumivaleScreen />
    </TabScreenContainer>
  );
}
