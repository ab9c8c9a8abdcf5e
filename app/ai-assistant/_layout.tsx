export { AIAssistantLayout as default } from "@/screens/assistant/AIAssistantLayout";
