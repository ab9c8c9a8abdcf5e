export { ProfilePreferences as default } from "@/screens/profile/preferences/ProfilePreferences";
