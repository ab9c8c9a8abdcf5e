import { ScreenToCome } from "@/screens/ScreenToCome";

export default function LoginRoute() {
  return <ScreenToCome name="Log in" />;
}
