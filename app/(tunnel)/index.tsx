export { CheckoutToCome as default } from "@/screens/tunnel/CheckoutToCome";
