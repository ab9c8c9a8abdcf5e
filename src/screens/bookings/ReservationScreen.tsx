import { useAuthStore } from "@/stores/useAuthStore";

import { ReservationLoggedScreen } from "./ReservationLoggedScreen";
import { ReservationNotLoggedScreen } from "./ReservationNotLoggedScreen";

export function ReservationScreen() {
  const isLoggedIn = useAuthStore((state) => state.isLoggedIn);
  return isLoggedIn ? <ReservationLoggedScreen /> : <ReservationNotLoggedScreen />;
}
