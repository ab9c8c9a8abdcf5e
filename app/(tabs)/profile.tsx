import { ScreenToCome } from "@/screens/ScreenToCome";

export default function ProfileRoute() {
  return <ScreenToCome name="Profile" />;
}
