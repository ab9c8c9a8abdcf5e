import { ScreenToCome } from "@/screens/ScreenToCome";

export default function Gallery() {
  return <ScreenToCome name="Photos" />;
}
