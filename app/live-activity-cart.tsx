export { LiveActivityCartScreen as default } from "@/screens/abandoned-cart/LiveActivityCartScreen";
