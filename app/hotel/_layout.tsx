export { HotelLayout as default } from "@/screens/hotel/HotelLayout";
