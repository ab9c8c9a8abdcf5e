import { ScreenToCome } from "@/screens/ScreenToCome";

export default function ConfirmScreen() {
  return <ScreenToCome name="Booking confirmed" />;
}
