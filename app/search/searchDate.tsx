import { ScreenToCome } from "@/screens/ScreenToCome";

export default function SearchDate() {
  return <ScreenToCome name="Date" />;
}
