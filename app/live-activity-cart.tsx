import { ScreenToCome } from "@/screens/ScreenToCome";

export default function LiveActivityCartScreen() {
  return <ScreenToCome name="Your cart" />;
}
