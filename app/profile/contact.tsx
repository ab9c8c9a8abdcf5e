import { ScreenToCome } from "@/screens/ScreenToCome";

export default function ContactRoute() {
  return <ScreenToCome name="Support" />;
}
