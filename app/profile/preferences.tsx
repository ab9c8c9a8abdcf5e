import { ScreenToCome } from "@/screens/ScreenToCome";

export default function PreferencesRoute() {
  return <ScreenToCome name="Preferences" />;
}
