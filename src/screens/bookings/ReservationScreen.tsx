import { useAuthStore } from "@/stores/useAuthStore";

import { ReservationNotLoggedScreen } from "./find/ReservationNotLoggedScreen";
import { ReservationLoggedScreen } from "./ReservationLoggedScreen";

export function ReservationScreen() {
  const isLoggedIn = useAuthStore((state) => state.isLoggedIn);
  return isLoggedIn ? <ReservationLoggedScreen /> : <ReservationNotLoggedScreen />;
}
