import { ScreenToCome } from "@/screens/ScreenToCome";

export default function AIAssistantRoute() {
  return <ScreenToCome name="AI assistant" />;
}
