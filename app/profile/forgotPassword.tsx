export { ProfileForgottenPasswordScreen as default } from "@/screens/profile/password/ProfileForgottenPasswordScreen";
