import { memo, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Circle, Path } from "react-native-svg";

import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";

/** Between the experiences: what a guest risks by booking one. */
export const LumivaleReassuranceCard = memo(function LumivaleReassuranceCard() {
  return (
    <View style={styles.card}>
      <Benefit
        illustration={<AirBalloon />}
        title="home.reassurance.block1.title"
        text="home.reassurance.block1.subtitle"
      />
      <Benefit
        illustration={<DiscountLabel />}
        title="home.reassurance.block2.title"
        text="home.reassurance.block2.subtitle"
      />
    </View>
  );
});

interface BenefitProps {
  illustration: ReactNode;
  title: MessageId;
  text: MessageId;
}

function Benefit({ illustration, title, text }: BenefitProps) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.row}>
      {illustration}
      <View style={styles.texts}>
        <DSText typo="title4">{formatMessage({ id: title })}</DSText>
        <DSText typo="body3_neutral" color="shadowBlack80">
          {formatMessage({ id: text })}
        </DSText>
      </View>
    </View>
  );
}

function AirBalloon() {
  return (
    <Svg width={50} height={50} viewBox="0 0 50 50" aria-hidden>
      <Circle cx="25" cy="25" r="25" fill={colors.purpleWhite} />
      <Path
        d="M25 6c8 0 13 6 13 12.500c0 6-5 10-9 14.500h-8c-4-4.500-9-8.500-9-14.500C12 12 17 6 25 6z"
        fill={colors.hotTangerine}
      />
      <Path
        d="M25 6c4 0 6 6 6 12.500c0 6-2 10-3.500 14.500h-5C21 28.500 19 24.500 19 18.500C19 12 21 6 25 6z"
        fill={colors.sunshineYellow}
      />
      <Path d="M21.500 33l1.500 5M28.500 33l-1.500 5" stroke={colors.shadowBlack} strokeWidth="1" />
      <Path
        d="M21.500 37.500h7l-1 5a1.500 1.500 0 0 1-1.500 1h-2a1.500 1.500 0 0 1-1.500-1z"
        fill={colors.purpleDawn}
      />
    </Svg>
  );
}

function DiscountLabel() {
  return (
    <Svg width={50} height={50} viewBox="0 0 50 50" aria-hidden>
      <Circle cx="25" cy="25" r="25" fill={colors.purpleWhite} />
      <Path
        d="M13 11.500h11a4 4 0 0 1 2.800 1.200l12 12a4 4 0 0 1 0 5.600l-9 9a4 4 0 0 1-5.600 0l-12-12A4 4 0 0 1 11 24.500v-11a2 2 0 0 1 2-2z"
        fill={colors.purpleDawn}
      />
      <Circle cx="17.500" cy="18" r="2.500" fill={colors.pureCloud} />
      <Path d="M22 29.500l9-3" stroke={colors.pureCloud} strokeWidth="2" strokeLinecap="round" />
      <Circle cx="24.500" cy="24.500" r="1.900" fill={colors.sunshineYellow} />
      <Circle cx="28.500" cy="31.500" r="1.900" fill={colors.sunshineYellow} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  card: { gap: 20, padding: 20, borderRadius: radius.md, backgroundColor: colors.shadowBlack5 },
  row: { flexDirection: "row", alignItems: "center", gap: 16 },
  texts: { flex: 1 },
});
