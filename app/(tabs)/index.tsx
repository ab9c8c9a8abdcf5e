import { ScreenToCome } from "@/screens/ScreenToCome";

export default function SearchRoute() {
  return <ScreenToCome name="Search" />;
}
