export { ProfileLegalScreen as default } from "@/screens/profile/web-pages/ProfileLegalScreen";
