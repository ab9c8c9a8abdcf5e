import { Slot } from "expo-router";

import { AppWindowContainer } from "@/design-system/window/AppWindow";
import { AppProviders } from "@/start-up/AppProviders";

/** The developers' catalogue of components, drawn inside the app's own providers. */
export default function CatalogueLayout() {
  return (
    <AppProviders>
      <AppWindowContainer>
        <Slot />
      </AppWindowContainer>
    </AppProviders>
  );
}
