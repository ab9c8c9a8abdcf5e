import { ScreenToCome } from "@/screens/ScreenToCome";

export default function DebugMenuRoute() {
  return <ScreenToCome name="Debug menu" />;
}
