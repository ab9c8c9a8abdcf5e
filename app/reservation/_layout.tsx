export { ReservationLayout as default } from "@/screens/reservation/ReservationLayout";
