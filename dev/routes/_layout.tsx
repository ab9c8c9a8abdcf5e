import { Slot } from "expo-router";

import { AppWindowContainer } from "@/design-system/window/AppWindow";
import { useIntl } from "@/i18n/intl";
import { AppProviders } from "@/start-up/AppProviders";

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
