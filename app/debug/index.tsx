export { DebugMenuScreen as default } from "@/screens/debug/DebugMenuScreen";
