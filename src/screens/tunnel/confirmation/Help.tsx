import { StyleSheet, View } from "react-native";

import { DSLink } from "@/design-system/display/DSLink";
import { DSText } from "@/design-system/text/DSText";
import { useLanguage, useRemoteConfig } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { openFaq } from "@/services/links/openFaq";

/** Where questions are answered. */
export function Help() {
  const { formatMessage } = useIntl();
  const { lang } = useLanguage();
  const phoneNumber = useRemoteConfig().contacts?.phoneNumber;
  return (
    <View style={styles.section}>
      <DSText typo="title3" role="heading">
        {formatMessage({ id: "tunnel.confirmation.help.needed" })}
      </DSText>
      <DSLink
        label="tunnel.confirmation.see.faq"
        size="large"
        color="shadowBlack"
        isUnderlined
        onPress={() => openFaq(lang)}
        style={styles.link}
      />
      {!!phoneNumber && (
        <DSText typo="body3_neutral">
          {formatMessage({ id: "tunnel.confirmation.customer.service.phoneNumber" }, { phoneNumber })}
        </DSText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 8 }, link: { alignSelf: "flex-start" } });
