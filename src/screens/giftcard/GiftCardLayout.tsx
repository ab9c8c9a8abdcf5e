import { WebPageStack } from "@/screens/WebPageStack";

export const GiftCardLayout = () => <WebPageStack name="common.myProfile.giftCard" />;
