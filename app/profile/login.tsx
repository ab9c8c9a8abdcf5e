export { ProfileLoginScreen as default } from "@/screens/profile/login/ProfileLoginScreen";
