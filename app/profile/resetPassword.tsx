import { ScreenToCome } from "@/screens/ScreenToCome";

export default function ResetPasswordRoute() {
  return <ScreenToCome name="New password" />;
}
