import { useEffect } from "react";
import { StyleSheet, View } from "react-native";

import { logOnboardingLocation } from "@/analytics/events/catalogue";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

import { Appear } from "../Appear";
import { AroundYou } from "../drawings/AroundYou";
import { useLocationRequest } from "../useLocationRequest";
import { useStepRoom } from "../useStepRoom";
import type { StepProps } from "../useSteps";
import { StepFooter } from "./StepFooter";
import { StepSafeAreaContainer } from "./StepSafeAreaContainer";

const ids = testIds.onBoarding.step4;

/** Asks for the guest's position, so that the first hotels are those around. */
export function Step4({ nextStep }: StepProps) {
  const { formatMessage } = useIntl();
  const { isShort, pictureHeight } = useStepRoom();
  const { isRequested, requestLocation } = useLocationRequest({ next: "/(tabs)", onFinish: nextStep });
  useEffect(() => logOnboardingLocation(), []);

  return (
    <StepSafeAreaContainer
      footer={
        <StepFooter
          reverse
          primaryButton={{
            label: formatMessage({ id: "common.continue" }),
            onPress: requestLocation,
            isDisabled: isRequested,
            isLoading: isRequested,
            testID: ids.continue,
          }}
        />
      }
    >
      <View style={[styles.content, { gap: isShort ? 20 : 36 }]}>
        <AroundYou height={pictureHeight} testID={ids.image} />
        <Appear delay={150} style={styles.texts}>
          <DSText
            typo="headline"
            role="heading"
            maxFontSizeLocked={false}
            testID={ids.title}
            style={styles.text}
          >
            {formatMessage({ id: "onboarding.page4.title" })}
          </DSText>
          <DSText typo="body2_neutral" maxFontSizeLocked={false} testID={ids.text} style={styles.text}>
            {formatMessage({ id: "onboarding.page4.text" })}
          </DSText>
        </Appear>
      </View>
    </StepSafeAreaContainer>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: "center", paddingVertical: 20, paddingHorizontal: 20 },
  texts: { gap: 16 },
  text: { textAlign: "center" },
});
