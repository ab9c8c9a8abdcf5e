import { ScreenToCome } from "@/screens/ScreenToCome";

export default function ReservationReview() {
  return <ScreenToCome name="Review" />;
}
