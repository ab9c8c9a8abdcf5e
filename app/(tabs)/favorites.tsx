import { FavoriteScreen } from "@/screens/favorites/FavoriteScreen";
import { TabScreenContainer } from "@/screens/tabs/TabScreenContainer";

export default function FavoritesRoute() {
  return (
    <TabScreenContainer>
      <FavoriteScreen />
    </TabScreenContainer>
  );
}
