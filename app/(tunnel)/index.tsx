export { TunnelScreen as default } from "@/screens/tunnel/TunnelScreen";
