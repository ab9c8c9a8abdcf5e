import { ScreenToCome } from "@/screens/ScreenToCome";

export default function GiftCardRoute() {
  return <ScreenToCome name="Gift card" />;
}
