export { ProfileHowItWorksScreen as default } from "@/screens/profile/web-pages/ProfileHowItWorksScreen";
