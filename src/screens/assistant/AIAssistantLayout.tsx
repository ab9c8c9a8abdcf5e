import { WebPageStack } from "@/screens/WebPageStack";

export const AIAssistantLayout = () => (
  <WebPageStack name="common.ai-agent-banner.title" hasLineBelowHeader />
);
