export { DebugABTest as default } from "@/screens/debug/DebugABTest";
