import { useEffect } from "react";
import { StyleSheet, View } from "react-native";

import { logOnboardingReinsurances } from "@/analytics/events/catalogue";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { productAnalytics } from "@/platform/product-analytics";

import { Appear } from "../Appear";
import { BENEFITS } from "../benefits";
import type { StepProps } from "../useSteps";
import { Reassurance } from "./Reassurance";
import { StepFooter } from "./StepFooter";
import { StepSafeAreaContainer } from "./StepSafeAreaContainer";

/** What guests gain. */
export function Step3({ nextStep }: StepProps) {
  const { formatMessage } = useIntl();
  useEffect(() => logOnboardingReinsurances(), []);

  return (
    <StepSafeAreaContainer
      footer={
        <StepFooter
          primaryButton={{
            label: formatMessage({ id: "onboarding.steps.cta.next" }),
            onPress: () => {
              nextStep();
              productAnalytics.track("on_boarding__reinsurances");
            },
            testID: testIds.onBoarding.step3.continue,
          }}
        />
      }
    >
      <Appear>
        <DSText
          typo="headline"
          role="heading"
          maxFontSizeLocked={false}
          testID={testIds.onBoarding.step3.title}
          style={styles.title}
        >
          {/* Spaces at a line's end would push it aside. */}
          {formatMessage({ id: "onboarding.page3.title" }).replace(/ +\n/g, "\n")}
        </DSText>
      </Appear>
      <View style={styles.benefits}>
        {BENEFITS.map(({ benefit, title, text }, index) => (
          <Appear key={benefit} delay={200 + index * 120}>
            <Reassurance
              benefit={benefit}
              title={formatMessage({ id: title })}
              description={formatMessage({ id: text })}
            />
          </Appear>
        ))}
      </View>
    </StepSafeAreaContainer>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 40, marginHorizontal: 20, textAlign: "center" },
  benefits: {
    flexGrow: 1,
    justifyContent: "space-evenly",
    gap: 16,
    paddingHorizontal: 20,
    paddingVertical: 20,
  },
});
