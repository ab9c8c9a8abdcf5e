import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { DSText } from "@/design-system/text/DSText";
import { useFilterWithoutOnlinePayment, useRemoteConfig } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";
import { findMarket } from "@/markets/markets";

import { useFilter } from "./draft";
import { FilterSection } from "./FilterSection";
import { getChoiceColors } from "./pillLook";

/** How the stay can be paid. "Without prepayment" changes the search at once: it is no part of the draft. */
export function FilterBookingOptions() {
  const { locale, showGiftCardFilter } = useRemoteConfig();
  const { isWithoutOnlinePaymentFilterEnabled, toggleWithoutOnlinePaymentFilter } =
    useFilterWithoutOnlinePayment();
  const [isGiftCardWanted, setGiftCardWanted] = useFilter("giftCardEnabled");
  // A link or a campaign can switch them on in any market: there they can be taken back.
  const [wasOn] = useState(isWithoutOnlinePaymentFilterEnabled);
  const [wasGiftCardWanted] = useState(!!isGiftCardWanted);
  const [isCashWanted, setCashWanted] = useFilter("cashPaymentAccepted");
  return (
    <FilterSection titleId="search.filters.zelmor-options-title">
      <View style={styles.options}>
        {(findMarket(locale)?.hasFilterWithoutPrepayment || wasOn) && (
          <Option
            labelId="common.only.without.prepaid.offers"
            icon="circle-info"
            isOn={isWithoutOnlinePaymentFilterEnabled}
            onPress={toggleWithoutOnlinePaymentFilter}
          />
        )}
        {(showGiftCardFilter || wasGiftCardWanted) && (
          <Option
            labelId="common.filter.giftcardAccepted"
            icon="gift-card"
            isOn={!!isGiftCardWanted}
            onPress={() => setGiftCardWanted(!isGiftCardWanted)}
          />
        )}
        <Option
          labelId="common.filter.cashPayment"
          icon="wallet"
          isOn={!!isCashWanted}
          onPress={() => setCashWanted(!isCashWanted)}
        />
      </View>
    </FilterSection>
  );
}

interface OptionProps {
  labelId: MessageId;
  icon: IconName;
  isOn: boolean;
  onPress: () => void;
}

function Option({ labelId, icon, isOn, onPress }: OptionProps) {
  const { formatMessage } = useIntl();
  return (
    <Touchable aria-selected={isOn} onPress={onPress} style={[styles.option, getChoiceColors(isOn)]}>
      <DSIcon name={icon} size={20} />
      <DSText typo="body4_bold">{formatMessage({ id: labelId })}</DSText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  options: { alignItems: "flex-start", gap: 12, paddingTop: 4 },
  option: {
    maxWidth: "100%",
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 16,
  },
});
