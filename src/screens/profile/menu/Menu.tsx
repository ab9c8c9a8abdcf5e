import { StyleSheet, View } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";

export interface MenuEntry {
  label: MessageId;
  icon: IconName;
  onPress: () => void;
}

interface MenuProps {
  title: MessageId;
  items: MenuEntry[];
}

export function Menu({ title, items }: MenuProps) {
  const { formatMessage } = useIntl();
  return (
    <View>
      <DSText typo="title3" role="heading" style={styles.title}>
        {formatMessage({ id: title })}
      </DSText>
      {items.map((item, index) => (
        <View key={item.label} style={index > 0 && styles.rule}>
          <MenuItem {...item} />
        </View>
      ))}
    </View>
  );
}

function MenuItem({ label, icon, onPress }: MenuEntry) {
  const { formatMessage } = useIntl();
  return (
    <Touchable onPress={onPress} style={styles.item}>
      <DSIcon name={icon} size={24} />
      <DSText typo="body2_neutral" style={styles.label}>
        {formatMessage({ id: label })}
      </DSText>
      <DSIcon name="chevron-right" size={16} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 4 },
  rule: { borderTopWidth: 1, borderTopColor: colors.shadowBlack10 },
  item: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 56, paddingVertical: 12 },
  label: { flex: 1 },
});
