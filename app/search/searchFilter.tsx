import { ScreenToCome } from "@/screens/ScreenToCome";

export default function SearchFilter() {
  return <ScreenToCome name="Filters" />;
}
