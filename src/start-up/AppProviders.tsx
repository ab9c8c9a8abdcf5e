import { BottomSheetModalProvider } from "@gorhom/bottom-sheet";
import { QueryClientProvider } from "@tanstack/react-query";
import type { ReactNode } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";

import { GuestSettingsProvider } from "@/design-system/guestSettings";
import { BelowSheets } from "@/design-system/modals/BelowSheets";
import { ModalHost } from "@/design-system/modals/ModalHost";
import { DSThemeProvider } from "@/design-system/theme/DSThemeProvider";
import { countriesStartingWeekOnSunday } from "@/markets/markets";
import { KeyboardProvider } from "@/platform/keyboard";
import { queryClient } from "@/queries/queryClient";
import { useCurrency } from "@/services/currency/useCurrency";
import { useLanguage } from "@/services/language/useLanguage";
import { LocalisationProvider } from "@/services/localisation/LocalisationProvider";
import { useAppStore } from "@/stores/useAppStore";
import { useRemoteConfig } from "@/vendors/remote-config/remoteConfig";

/** Each provider can use those outside it. */
export function AppProviders({ children }: { children: ReactNode }) {
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <KeyboardProvider>
        <QueryClientProvider client={queryClient}>
          <DSThemeProvider>
            <LocalisationProvider>
              <GuestSettings>
                <ModalHost>
                  {/* Its sheets are drawn where it stands: in the guest's language, and under alerts. */}
                  <BottomSheetModalProvider>
                    <BelowSheets>{children}</BelowSheets>
                  </BottomSheetModalProvider>
                </ModalHost>
              </GuestSettings>
            </LocalisationProvider>
          </DSThemeProvider>
        </QueryClientProvider>
      </KeyboardProvider>
    </GestureHandlerRootView>
  );
}

/** Hands the design system what it must know and can't look up. */
function GuestSettings({ children }: { children: ReactNode }) {
  // The market is known only once the app is ready, and nothing else need draw this again by then.
  useAppStore((state) => state.isReady);
  const { lang } = useLanguage();
  const { currency } = useCurrency();
  const { locale = "en_US" } = useRemoteConfig();
  const firstWeekday = countriesStartingWeekOnSunday.includes(locale) ? 0 : 1;
  return (
    <GuestSettingsProvider value={{ language: lang, currency, firstWeekday }}>
      {children}
    </GuestSettingsProvider>
  );
}
