export { DebugEnvScreen as default } from "@/screens/debug/DebugEnvScreen";
