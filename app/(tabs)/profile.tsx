import { ProfileScreen } from "@/screens/profile/ProfileScreen";
import { TabScreenContainer } from "@/screens/tabs/TabScreenContainer";

export default function ProfileRoute() {
  return (
    <TabScreenContainer>
      <ProfileScreen />
    </TabScreenContainer>
  );
}
