import { ScreenToCome } from "@/screens/ScreenToCome";

export default function ReservationsRoute() {
  return <ScreenToCome name="Reservations" />;
}
