export { DebugLayout as default } from "@/screens/debug/DebugLayout";
