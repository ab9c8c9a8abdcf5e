export { ProfileResetNewPasswordScreen as default } from "@/screens/profile/password/ProfileResetNewPasswordScreen";
