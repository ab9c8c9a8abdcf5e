export { HotelDetailsScreenWrapper as default } from "@/screens/hotel/page/HotelDetailsScreenWrapper";
