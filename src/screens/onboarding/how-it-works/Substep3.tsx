import { StyleSheet, View } from "react-native";

import { testIds } from "@/design-system/testIds";
import { useIntl } from "@/i18n/intl";
import { useLanguage } from "@/services/language/useLanguage";

import { TimeSlots } from "../drawings/TimeSlots";
import { useStepRoom } from "../useStepRoom";
import { Slide } from "./Slide";

const ids = testIds.onBoarding.step2.substep3;

export function Substep3() {
  const { formatMessage } = useIntl();
  const { lang } = useLanguage();
  return (
    <Slide
      number={3}
      picture={
        <View testID={ids.image} style={styles.picture}>
          <TimeSlots height={useStepRoom().pictureHeight} clock={lang === "en" ? "hh12" : "hh24"} />
        </View>
      }
      subtitle={formatMessage({ id: "onboarding.page2.slide3.subtitle" })}
      subtitleTestID={ids.subtitle}
    />
  );
}

const styles = StyleSheet.create({ picture: { alignItems: "center" } });
