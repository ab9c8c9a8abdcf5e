export { GiftCardLayout as default } from "@/screens/giftcard/GiftCardLayout";
