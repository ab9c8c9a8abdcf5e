import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DotLoader } from "@/design-system/display/DotLoader";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

import { useTunnelScroll } from "../../useTunnelScroll";

/** Names in place of logos, which belong to their owners. */
const NAMES: Partial<Record<string, string>> = {
  applepay: "Apple Pay",
  googlepay: "Google Pay",
  paynow: "PayNow",
  grabpay_SG: "GrabPay",
  payme: "PayMe",
  alipay: "Alipay",
  alipay_hk: "AlipayHK",
  ideal: "iDEAL",
};

interface MethodListProps {
  types: readonly string[];
  /** The method that was pressed, while its payment goes on here or elsewhere. */
  pending: string | undefined;
  isBusy: boolean;
  onPress: (type: string) => void;
}

export function MethodList({ types, pending, isBusy, onPress }: MethodListProps) {
  const { formatMessage } = useIntl();
  const scrollTo = useTunnelScroll();
  const list = useRef<View>(null);
  useEffect(() => scrollTo(list.current), [scrollTo]);

  return (
    <View ref={list} style={styles.list}>
      {types.map((type) => (
        <Touchable
          key={type}
          role="button"
          aria-label={NAMES[type]}
          disabled={pending !== undefined || isBusy}
          onPress={() => onPress(type)}
          style={[styles.row, pending !== undefined && pending !== type && styles.dimmed]}
        >
          {pending === type ? (
            <DotLoader />
          ) : type === "scheme" ? (
            <View style={styles.card} testID={testIds.paymentTunnel.paymentByCardBTN}>
              <DSIcon name="credit-card" size={24} color="shadowBlack" />
              <DSText typo="buttonLarge">{formatMessage({ id: "tunnel.payment.byCard" })}</DSText>
            </View>
          ) : (
            <DSText typo="buttonLarge">{NAMES[type]}</DSText>
          )}
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  row: {
    height: 52,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radius.sm,
    borderWidth: 1,
    borderColor: colors.shadowBlack20,
  },
  dimmed: { opacity: 0.4 },
  card: { flexDirection: "row", alignItems: "center", gap: 8 },
});
