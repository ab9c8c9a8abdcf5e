import { useEffect } from "react";
import { StyleSheet, View } from "react-native";

import { logOnboardingReinsurances } from "@/analytics/events/catalogue";
import { testIds } from "@/design-system/testIds";
import { useIntl } from "@/i18n/intl";

import { ChosenDay } from "../drawings/ChosenDay";
import { useStepRoom } from "../useStepRoom";
import { Slide } from "./Slide";

const ids = testIds.onBoarding.step2.substep1;

export function Substep1() {
  const { formatMessage } = useIntl();
  // The benefits send the same event later on; the reports count on both.
  useEffect(() => logOnboardingReinsurances(), []);
  return (
    <Slide
      number={1}
      picture={
        <View testID={ids.image} style={styles.picture}>
          <ChosenDay height={useStepRoom().pictureHeight} />
        </View>
      }
      subtitle={formatMessage({ id: "onboarding.page2.slide1.subtitle" })}
      subtitleTestID={ids.subtitle}
    />
  );
}

const styles = StyleSheet.create({ picture: { alignItems: "center" } });
