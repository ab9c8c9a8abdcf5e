import { logReservationsConsultItinerary } from "@/analytics/events/catalogue";
import { linking } from "@/platform/linking";
import { systemAlert } from "@/platform/system-alert";
import { tellGeneralFailure } from "@/services/tellGeneralFailure";

import { getNavigationApps, type Destination } from "./navigationApps";

/** Leads to a hotel, with the app that the guest likes best. */
export function useNavigationApp(destination: Destination) {
  function presentAppChoice(): void {
    logReservationsConsultItinerary();
    systemAlert.show({
      // The same in every language, as the names of the apps are.
      title: "Choose the app you want to use",
      isDismissable: true,
      buttons: [
        ...getNavigationApps(destination).map(({ name, link }) => ({
          label: name,
          onPress: () => void linking.open(link).catch(tellGeneralFailure),
        })),
        { label: "Cancel", isDestructive: true },
      ],
    });
  }
  return { presentAppChoice };
}
