export { ProfileContactScreen as default } from "@/screens/profile/contact/ProfileContactScreen";
