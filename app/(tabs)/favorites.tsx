import { ScreenToCome } from "@/screens/ScreenToCome";

export default function FavoritesRoute() {
  return <ScreenToCome name="Favorites" />;
}
