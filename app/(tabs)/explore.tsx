import { ScreenToCome } from "@/screens/ScreenToCome";

export default function ExploreRoute() {
  return <ScreenToCome name="Explore" />;
}
