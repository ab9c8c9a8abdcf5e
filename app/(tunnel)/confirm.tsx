export { ConfirmScreen as default } from "@/screens/tunnel/confirmation/ConfirmScreen";
