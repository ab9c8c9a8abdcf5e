import { StyleSheet, View } from "react-native";

import type { AddonDTO } from "@/api/schemas/addons";
import { Accordion } from "@/design-system/display/Accordion";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";
import { formatAddonCategory } from "@/i18n/serverTexts";

/** What can be bought with an offer, by category. */
export function OfferAddons({ addons }: { addons: readonly AddonDTO[] }) {
  const intl = useIntl();
  return (
    <Accordion
      items={addons.map(({ label, addonList }) => ({
        title: formatAddonCategory(intl, label),
        content: (
          <View style={styles.list}>
            {addonList?.map(({ id, name, price }) => (
              <View key={id} style={styles.item}>
                <DSText typo="body3_neutral" style={styles.name}>
                  {name}
                </DSText>
                <DSText typo="body3_focus">{getPrice(price)}</DSText>
              </View>
            ))}
          </View>
        ),
      }))}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  item: { flexDirection: "row", justifyContent: "space-between", gap: 12 },
  name: { maxWidth: "70%" },
});
