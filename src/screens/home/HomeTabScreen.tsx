import { TabScreenContainer } from "@/screens/tabs/TabScreenContainer";

import { HomeScreen } from "./HomeScreen";

export function HomeTabScreen(props: { askPushNotificationPermission: boolean }) {
  return (
    <TabScreenContainer>
      <HomeScreen {...props} />
    </TabScreenContainer>
  );
}
