import { Slot } from "expo-router";

import { initBaseClient, initSearchClient } from "@/api/clients";
import { AppWindowContainer } from "@/design-system/window/AppWindow";
import { useIntl } from "@/i18n/intl";
import { followGuestPreferences } from "@/services/guestHeaders";
import { settings } from "@/settings";
import { AppProviders } from "@/start-up/AppProviders";

// For the pages that ask the local back end.
initBaseClient(`${settings.distributionApiHost}/website`);
initSearchClient(`${settings.searchApiHost}/website`);
followGuestPreferences();

/** The developers' catalogue of components, drawn inside the app's own providers. */
export default function CatalogueLayout() {
  return (
    <AppProviders>
      <AppWindowContainer>
        <Pages />
      </AppWindowContainer>
    </AppProviders>
  );
}

/** Drawn anew in another language, as the app's screens are. */
function Pages() {
  return <Slot key={useIntl().locale} />;
}
