export { TunnelLayout as default } from "@/screens/tunnel/TunnelLayout";
