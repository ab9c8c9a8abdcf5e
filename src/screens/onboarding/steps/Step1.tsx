import { StyleSheet, View } from "react-native";

import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { GradientText } from "@/design-system/text/GradientText";
import { useAppWindowHeight, useAppWindowWidth } from "@/design-system/window/AppWindow";
import { useIntl } from "@/i18n/intl";
import { productAnalytics } from "@/platform/product-analytics";

import { Appear } from "../Appear";
import { HotelDay } from "../drawings/HotelDay";
import type { StepProps } from "../useSteps";
import { getHeaderShare } from "./headerShare";
import { StepFooter } from "./StepFooter";
import { StepSafeAreaContainer } from "./StepSafeAreaContainer";

/** The gradient goes on to the right of the text: nobody could read its palest part. */
const PALE_END = 150;
/** At which the title has its full size. */
const USUAL_WIDTH = 375;

/** Welcomes the guest, under a hotel at which a whole day goes by. */
export function Step1({ nextStep, skipIntro }: StepProps) {
  const { formatMessage } = useIntl();
  const width = useAppWindowWidth();
  const windowHeight = useAppWindowHeight();

  const leave = (goOn: () => void) => () => {
    productAnalytics.track("on_boarding__welcome");
    goOn();
  };

  return (
    <StepSafeAreaContainer
      isBehindStatusBar
      footer={
        <StepFooter
          primaryButton={{
            label: formatMessage({ id: "onboarding.steps.cta.next" }),
            onPress: leave(nextStep),
            testID: testIds.onBoarding.step1.continue,
          }}
          secondaryButton={{
            label: formatMessage({ id: "onboarding.page1.cta.skip_intro" }),
            onPress: leave(skipIntro),
          }}
        />
      }
    >
      <HotelDay width={width} height={Math.round(getHeaderShare(windowHeight) * windowHeight)} />
      <View style={styles.texts}>
        <Appear delay={150}>
          <WelcomeTitle scale={Math.min(1, width / USUAL_WIDTH)} />
        </Appear>
        <Appear delay={300}>
          <DSText typo="body2_neutral" maxFontSizeLocked={false} testID={testIds.onBoarding.step1.text}>
            {formatMessage({ id: "onboarding.page1.text" })}
          </DSText>
        </Appear>
      </View>
    </StepSafeAreaContainer>
  );
}

function WelcomeTitle({ scale }: { scale: number }) {
  const title = useIntl().formatMessage({ id: "onboarding.page1.title" });
  const letters = { fontSize: 46 * scale, lineHeight: 50 * scale, textAlign: "left", width: "100%" } as const;
  return (
    <View accessible role="heading" aria-label={title}>
      {/* The cut-out letters take no room of their own. */}
      <DSText typo="headline" aria-hidden style={[letters, styles.unseen]}>
        {title}
      </DSText>
      <GradientText
        variant="generic"
        typo="headline"
        testID={testIds.onBoarding.step1.title}
        style={[letters, { paddingRight: PALE_END }]}
        containerStyle={styles.cutOut}
      >
        {title}
      </GradientText>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { flexGrow: 1, gap: 16, paddingTop: 36, paddingHorizontal: 20 },
  cutOut: { ...StyleSheet.absoluteFill, right: -PALE_END },
  unseen: { opacity: 0 },
});
