import { ScreenToCome } from "@/screens/ScreenToCome";

export default function LumivaleRoute() {
  return <ScreenToCome name="Lumivale" />;
}
