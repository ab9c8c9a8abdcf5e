import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

/** In place of the experiences on a day that has none, or none of the chosen theme. */
export function NoExperience({ onChangeDate }: { onChangeDate: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.box}>
      <View style={styles.texts}>
        <DSText typo="title4" role="heading" style={styles.centred}>
          {formatMessage({ id: "searchExperience.lumivaleExperience.noresult.text" })}
        </DSText>
        <DSText typo="body3_neutral" style={styles.centred}>
          {formatMessage({ id: "searchExperience.lumivaleExperience.noresult.text2" })}
        </DSText>
      </View>
      <DSButton
        size="small"
        label={formatMessage({ id: "searchExperience.lumivaleExperience.noresult.cta" })}
        onPress={onChangeDate}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: "center",
    gap: 20,
    marginHorizontal: 20,
    padding: 24,
    borderWidth: 1,
    borderRadius: radius.md,
    borderColor: colors.shadowBlack20,
  },
  texts: { gap: 4, maxWidth: 240 },
  centred: { textAlign: "center" },
  button: { width: "auto" },
});
