import { ReservationScreen } from "@/screens/bookings/ReservationScreen";
import { TabScreenContainer } from "@/screens/tabs/TabScreenContainer";

export default function ReservationsRoute() {
  return (
    <TabScreenContainer>
      <ReservationScreen />
    </TabScreenContainer>
  );
}
