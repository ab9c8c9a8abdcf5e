import { ScreenToCome } from "@/screens/ScreenToCome";

export default function SearchEngine() {
  return <ScreenToCome name="Destination" />;
}
