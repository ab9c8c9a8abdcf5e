import { ScreenToCome } from "@/screens/ScreenToCome";

export default function DetailsRoute() {
  return <ScreenToCome name="Personal information" />;
}
