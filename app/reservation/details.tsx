export { ReservationDetailsScreen as default } from "@/screens/reservation/ReservationDetailsScreen";
