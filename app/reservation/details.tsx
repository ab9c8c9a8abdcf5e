import { ScreenToCome } from "@/screens/ScreenToCome";

export default function ReservationAccess() {
  return <ScreenToCome name="Reservation" />;
}
