import { ScreenToCome } from "@/screens/ScreenToCome";

export default function LegalRoute() {
  return <ScreenToCome name="Legal" />;
}
