import { useNavigation } from "expo-router";
import { StyleSheet } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { closeScreenOnce } from "@/services/navigation/closeScreen";

/** The screen's title, which leads back without a change. */
export function BackRow({ title }: { title: string }) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  return (
    <Touchable
      aria-label={`${formatMessage({ id: "common.back" })}, ${title}`}
      onPress={() => closeScreenOnce(navigation)}
      style={styles.row}
    >
      <DSIcon name="chevron-left" size={20} />
      <DSText typo="title3" role="heading">
        {title}
      </DSText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 20 },
});
