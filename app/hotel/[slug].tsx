import { ScreenToCome } from "@/screens/ScreenToCome";

export default function HotelDetailsRoute() {
  return <ScreenToCome name="Hotel" />;
}
