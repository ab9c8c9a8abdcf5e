import { ScreenToCome } from "@/screens/ScreenToCome";

export default function DaypassOfferDetails() {
  return <ScreenToCome name="Day pass" />;
}
