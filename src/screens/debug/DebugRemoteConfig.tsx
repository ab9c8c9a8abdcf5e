import { View } from "react-native";

import { Dropdown } from "@/design-system/dropdown/Dropdown";
import { DSText } from "@/design-system/text/DSText";
import { getRemoteConfigValue, useCurrency, useRemoteConfig } from "@/hooks";
import type { LocaleRemoteConfig } from "@/markets/marketRecord";
import { remoteConfigService } from "@/platform/remote-config";
import { queryClient } from "@/queries";
import { useDebugStore } from "@/stores/useDebugStore";

import { DebugPage } from "./DebugPage";
import { marketKeys } from "./marketKeys";

/** Puts the app into another market until it ends. */
export function DebugRemoteConfig() {
  const { updateCurrency } = useCurrency();
  const effective = useRemoteConfig();
  const { remoteConfig: chosen, setRemoteConfig } = useDebugStore();
  const shown = chosen ?? effective;

  function choose(key: string) {
    const market = getRemoteConfigValue(key) as LocaleRemoteConfig | undefined;
    if (!market) return;
    if (market.currency) updateCurrency(market.currency);
    setRemoteConfig(market);
    void queryClient.invalidateQueries();
  }

  return (
    <DebugPage title="Remote Config">
      <Dropdown
        caption="Market"
        selected={shown.locale}
        choices={marketKeys(remoteConfigService.getKeys()).map((key) => ({ label: key, value: key }))}
        onSelect={choose}
      />
      <DSText typo="title3" role="heading">
        Current config
      </DSText>
      <View>
        {Object.entries(shown)
          .sort(([a], [b]) => (a < b ? -1 : 1))
          .map(([field, value]) => (
            <DSText key={field} typo="body3_neutral">
              {field}: {JSON.stringify(value)}
            </DSText>
          ))}
      </View>
    </DebugPage>
  );
}
