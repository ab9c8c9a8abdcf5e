import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { useSpoken } from "@/design-system/speech/useSpoken";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

import { EcardSentPicture } from "./EcardDrawings";

export function EcardSent({ receiver, onBack }: { receiver: string; onBack: () => void }) {
  const { formatMessage } = useIntl();
  const title = formatMessage({ id: "tunnel.ecard.emailconfirmation.text" }, { Firstname: receiver });
  const text = formatMessage({ id: "tunnel.ecard.emailconfirmation.text2" });
  const spoken = useSpoken([title, text], "polite");
  return (
    <View style={styles.page}>
      <EcardSentPicture />
      <View {...spoken} style={styles.texts}>
        <DSText typo="title3" role="heading" style={styles.centred}>
          {title}
        </DSText>
        <DSText typo="body3_neutral" style={styles.centred}>
          {text}
        </DSText>
      </View>
      <DSButton
        variant="outlined"
        label={formatMessage({ id: "ecard.emailconfirmation.backToReservation" })}
        onPress={onBack}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 24,
    padding: 20,
    backgroundColor: colors.pureCloud,
  },
  texts: { gap: 8 },
  centred: { textAlign: "center" },
});
