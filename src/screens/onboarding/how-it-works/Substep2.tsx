import { StyleSheet, View } from "react-native";
import type { SharedValue } from "react-native-reanimated";

import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { locales } from "@/platform/locales";

import { HotelsOfTown } from "../drawings/HotelsOfTown";
import { useStepRoom } from "../useStepRoom";
import { Badge } from "./Badge";
import { Slide } from "./Slide";

const ids = testIds.onBoarding.step2.substep2;

const BADGES = [
  { label: "onboarding.page2.slide2.label.champagne", gradient: "sunrise" },
  { label: "onboarding.page2.slide2.label.spa", gradient: "sunset" },
  { label: "onboarding.page2.slide2.label.restaurant", gradient: "quaternary" },
  { label: "onboarding.page2.slide2.label.pool", gradient: "pool" },
  { label: "onboarding.page2.slide2.label.hammam", gradient: "quinary" },
] as const;

export function Substep2({ scrollX }: { scrollX: SharedValue<number> }) {
  const { formatMessage } = useIntl();
  const { pictureHeight } = useStepRoom();
  return (
    <Slide
      number={2}
      picture={
        <View style={[styles.picture, { height: pictureHeight }]}>
          <View style={styles.badges}>
            {BADGES.map(({ label, gradient }) => (
              <Badge key={label} label={formatMessage({ id: label })} gradient={gradient} />
            ))}
          </View>
          <View testID={ids.image} style={styles.town}>
            <HotelsOfTown country={locales.country()} scrollX={scrollX} />
          </View>
        </View>
      }
      subtitle={formatMessage({ id: "onboarding.page2.slide2.subtitle" })}
      subtitleTestID={ids.subtitle}
    >
      <DSText typo="body2_neutral" maxFontSizeLocked={false} testID={ids.text} style={styles.text}>
        {formatMessage({ id: "onboarding.page2.slide2.text" })}
      </DSText>
    </Slide>
  );
}

const styles = StyleSheet.create({
  picture: { justifyContent: "space-between", gap: 12 },
  town: { flex: 1, maxHeight: 200 },
  badges: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", rowGap: 8 },
  text: { textAlign: "center" },
});
