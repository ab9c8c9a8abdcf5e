import { ScreenToCome } from "@/screens/ScreenToCome";

export default function TunnelScreen() {
  return <ScreenToCome name="Checkout" />;
}
