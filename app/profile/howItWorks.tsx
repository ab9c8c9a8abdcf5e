import { ScreenToCome } from "@/screens/ScreenToCome";

export default function HowItWorksRoute() {
  return <ScreenToCome name="How it works" />;
}
