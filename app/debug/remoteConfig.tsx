export { DebugRemoteConfig as default } from "@/screens/debug/DebugRemoteConfig";
