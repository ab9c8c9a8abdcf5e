import { CURRENCIES, type CurrencyCode } from "@/constants/currencies";
import { useCurrency } from "@/hooks";
import { useIntl } from "@/i18n/intl";

import { PickerModal } from "../PickerModal";
import { currencyText } from "./currencyText";

const OPTIONS = CURRENCIES.map((value) => ({ value, label: currencyText(value) }));

interface ProfileCurrenciesProps {
  isVisible: boolean;
  setCurrency: (currency: CurrencyCode) => void;
  onClose: () => void;
}

export function ProfileCurrencies({ isVisible, setCurrency, onClose }: ProfileCurrenciesProps) {
  const { currency } = useCurrency();
  return (
    <PickerModal
      label={useIntl().formatMessage({ id: "common.devise" })}
      isVisible={isVisible}
      options={OPTIONS}
      current={currency}
      onSelect={setCurrency}
      onClose={onClose}
    />
  );
}
