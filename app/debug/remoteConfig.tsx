import { ScreenToCome } from "@/screens/ScreenToCome";

export default function RemoteConfigRoute() {
  return <ScreenToCome name="Remote configuration" />;
}
