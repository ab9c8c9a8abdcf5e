import { useState } from "react";
import { StyleSheet } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSModalCustom } from "@/design-system/modals/DSModalCustom";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

import { CountryPickerContent } from "./CountryPickerContent";
import { getCountriesPhoneNumbers, getPreferredCountries, hasPhoneMask } from "./phoneNumbers";

const preferredCountries = getPreferredCountries();
const countries = getCountriesPhoneNumbers().filter(({ countryCode }) => hasPhoneMask(countryCode));

interface CountryPickerProps {
  /** ISO alpha-2. */
  selectedCountry: string;
  onSelectCountry: (countryCode: string) => void;
}

export function CountryPicker({ selectedCountry, onSelectCountry }: CountryPickerProps) {
  const [isOpen, setOpen] = useState(false);
  const selected = countries.find(({ countryCode }) => countryCode === selectedCountry);

  return (
    <>
      <Touchable
        aria-label={selected ? `${selected.name} (${selected.indicative})` : selectedCountry}
        hitSlop={10}
        testID={testIds.paymentTunnel.signUpBaseForm.phoneCountryPicker}
        onPress={() => setOpen(true)}
        style={styles.button}
        pressedStyle={styles.pressed}
      >
        <DSText style={styles.flag}>{selected?.flag}</DSText>
        <DSIcon name="chevron-down" size={18} color="shadowBlack" />
      </Touchable>
      <DSModalCustom
        label={useIntl().formatMessage({ id: "common.country" })}
        mode="full"
        isVisible={isOpen}
        onClose={() => setOpen(false)}
      >
        <CountryPickerContent
          preferredCountries={preferredCountries}
          countries={countries}
          onSelectCountry={({ countryCode }) => {
            onSelectCountry(countryCode);
            setOpen(false);
          }}
        />
      </DSModalCustom>
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    height: 48,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.shadowBlack40,
    borderRadius: radius.full,
  },
  pressed: { backgroundColor: colors.shadowBlack3 },
  flag: { fontSize: 26, lineHeight: 34 },
});
