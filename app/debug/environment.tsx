import { ScreenToCome } from "@/screens/ScreenToCome";

export default function EnvironmentRoute() {
  return <ScreenToCome name="Environment" />;
}
