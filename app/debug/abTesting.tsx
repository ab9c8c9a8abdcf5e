import { ScreenToCome } from "@/screens/ScreenToCome";

export default function ABTestingRoute() {
  return <ScreenToCome name="A/B testing" />;
}
