export { ProfileDetailsScreen as default } from "@/screens/profile/details/ProfileDetailsScreen";
