import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";

import { testIds } from "@/design-system/testIds";

import { CountryPickerItem } from "./CountryPickerItem";
import { DSInput } from "./DSInput";
import { searchCountries, type CountryPhoneEntry } from "./phoneNumbers";

interface CountryPickerContentProps {
  preferredCountries: readonly CountryPhoneEntry[];
  countries: readonly CountryPhoneEntry[];
  onSelectCountry: (entry: CountryPhoneEntry) => void;
}

export function CountryPickerContent({
  preferredCountries,
  countries,
  onSelectCountry,
}: CountryPickerContentProps) {
  const [searchText, setSearchText] = useState("");
  // Keyboards put a blank behind a word that they complete.
  const wanted = searchText.trim();
  const rows = wanted
    ? searchCountries(countries, wanted)
    : [
        ...preferredCountries,
        ...countries.filter(({ name }) => !preferredCountries.some((entry) => entry.name === name)),
      ];

  return (
    <View style={styles.content}>
      <View style={styles.search}>
        <DSInput
          value={searchText}
          onChangeText={setSearchText}
          placeholder="France, +33, ..."
          autoCorrect={false}
          testID={testIds.paymentTunnel.signUpBaseForm.phoneCountrySearchInput}
        />
      </View>
      <FlatList
        data={rows}
        keyExtractor={({ countryCode }) => countryCode}
        initialNumToRender={20}
        maxToRenderPerBatch={30}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        renderItem={({ item }) => (
          <CountryPickerItem
            {...item}
            onSelect={(countryCode) => {
              const entry = rows.find((row) => row.countryCode === countryCode);
              if (entry) onSelectCountry(entry);
            }}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, backgroundColor: "white" },
  search: { paddingHorizontal: 16, paddingBottom: 16 },
});
