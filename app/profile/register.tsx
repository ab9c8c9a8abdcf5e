import { ScreenToCome } from "@/screens/ScreenToCome";

export default function RegisterRoute() {
  return <ScreenToCome name="Sign up" />;
}
