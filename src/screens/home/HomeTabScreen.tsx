import { TabScreenContainer } from "@/screens/tabs/TabScreenContainer";

import { HomePricingProvider } from "./HomePricing";
import { HomeScreen } from "./HomeScreen";

export function HomeTabScreen(props: { askPushNotificationPermission: boolean }) {
  return (
    <TabScreenContainer ground="shadowBlack3">
      <HomePricingProvider>
        <HomeScreen {...props} />
      </HomePricingProvider>
    </TabScreenContainer>
  );
}
