import { ScreenToCome } from "@/screens/ScreenToCome";

export default function ForgotPasswordRoute() {
  return <ScreenToCome name="Forgot your password" />;
}
