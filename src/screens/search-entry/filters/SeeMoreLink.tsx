import { StyleSheet } from "react-native";

import { DSLink } from "@/design-system/display/DSLink";
import { useIntl } from "@/i18n/intl";

interface SeeMoreLinkProps {
  /** Of the collapsed list; without any, there is no link. */
  hiddenCount: number;
  isExpanded: boolean;
  onToggle: () => void;
}

export function SeeMoreLink({ hiddenCount, isExpanded, onToggle }: SeeMoreLinkProps) {
  const { formatMessage } = useIntl();
  if (hiddenCount <= 0) return null;
  return (
    <DSLink
      size="large"
      isOpen={isExpanded}
      openedDirection="top"
      closedDirection="bottom"
      label={
        isExpanded
          ? formatMessage({ id: "common.equipments.see_less" })
          : formatMessage({ id: "common.seeMore.filters" }, { count: hiddenCount })
      }
      onPress={onToggle}
      style={styles.link}
    />
  );
}

const styles = StyleSheet.create({ link: { alignSelf: "flex-start", marginTop: 20 } });
