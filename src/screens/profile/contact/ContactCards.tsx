import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { DSLink } from "@/design-system/display/DSLink";
import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { linking } from "@/platform/linking";
import { phoneAddress } from "@/services/links/callPhone";
import { settings } from "@/settings";
import type { CustomerSupportEntry } from "@/vendors/remote-config/customerSupport";

/** Without a mail or phone app nothing happens; the address can still be read. */
const openOutside = (address: string) => void linking.open(address).catch(() => undefined);

/** One for each way to reach the region's customer service. */
export function ContactCards({ region }: { region: CustomerSupportEntry }) {
  const { zendeskLocale, supportEmail, phoneNumber } = region;
  return (
    <>
      {!!zendeskLocale && (
        <Card icon="circle-question" title={region.titleSectionFAQ} text={region.subTitleSectionFAQ}>
          <DSButton
            variant="outlined"
            label={region.buttonSectionFAQ}
            onPress={() => openOutside(`${settings.helpCentreHost}/hc/${zendeskLocale}/requests/new`)}
          />
        </Card>
      )}
      {!!supportEmail && (
        <Card icon="mail" title={region.titleSectionEmail} text={region.subTitleSectionEmail}>
          <DSLink
            size="large"
            isUnderlined
            label={supportEmail}
            onPress={() => openOutside(`mailto:${supportEmail}`)}
          />
        </Card>
      )}
      {!!phoneNumber && (
        <Card icon="phone" title={region.titleSectionPhone} text={region.scheduleSectionPhone}>
          <DSLink
            size="large"
            isUnderlined
            label={phoneNumber}
            onPress={() => openOutside(phoneAddress(phoneNumber))}
          />
        </Card>
      )}
    </>
  );
}

interface CardProps {
  icon: IconName;
  title: string;
  text: string;
  children: ReactNode;
}

function Card({ icon, title, text, children }: CardProps) {
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <DSIcon name={icon} size={32} />
        <DSText typo="title4" role="heading" style={styles.title}>
          {title}
        </DSText>
      </View>
      <DSText typo="body3_neutral">{text}</DSText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderWidth: 1, borderColor: colors.shadowBlack10, borderRadius: radius.md },
  heading: { flexDirection: "row", alignItems: "center", gap: 12 },
  title: { flex: 1 },
});
