export { GiftCardScreen as default } from "@/screens/giftcard/GiftCardScreen";
