export { ReservationReviewScreen as default } from "@/screens/reservation/review/ReservationReviewScreen";
