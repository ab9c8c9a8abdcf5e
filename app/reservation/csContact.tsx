import { ScreenToCome } from "@/screens/ScreenToCome";

export default function CSContact() {
  return <ScreenToCome name="Contact" />;
}
