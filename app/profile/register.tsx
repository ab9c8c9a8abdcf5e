export { ProfileRegisterScreen as default } from "@/screens/profile/register/ProfileRegisterScreen";
