import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

import { useReduceMotion } from "@/design-system/display/useReduceMotion";
import { useSpokenChange } from "@/design-system/speech/useSpokenChange";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { scrollSmoothly } from "@/design-system/window/scrollSmoothly";
import { useIntl } from "@/i18n/intl";
import { productAnalytics } from "@/platform/product-analytics";

import { Paginator } from "../how-it-works/Paginator";
import { Substep1 } from "../how-it-works/Substep1";
import { Substep2 } from "../how-it-works/Substep2";
import { Substep3 } from "../how-it-works/Substep3";
import { useStepRoom } from "../useStepRoom";
import type { StepProps } from "../useSteps";
import { StepFooter } from "./StepFooter";
import { StepSafeAreaContainer } from "./StepSafeAreaContainer";

const SLIDES = [Substep1, Substep2, Substep3];
const SUBTITLES = [
  "onboarding.page2.slide1.subtitle",
  "onboarding.page2.slide2.subtitle",
  "onboarding.page2.slide3.subtitle",
];

/** How it works, on slides that the guest swipes through or walks with the button. */
export function Step2({ nextStep }: StepProps) {
  const { formatMessage } = useIntl();
  const width = useAppWindowWidth();
  const isStill = useReduceMotion();
  const carousel = useAnimatedRef<Animated.ScrollView>();
  const scrollX = useSharedValue(0);
  const { isShort } = useStepRoom();
  const [current, setCurrent] = useState(0);
  useSpokenChange(formatMessage({ id: SUBTITLES[current]! }));

  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollX.set(contentOffset.x));
  useAnimatedReaction(
    () => Math.round(scrollX.get() / width),
    (slide, previous) => {
      if (slide !== previous) scheduleOnRN(setCurrent, slide);
    },
  );

  function goOn() {
    if (current >= SLIDES.length - 1) {
      nextStep();
      productAnalytics.track("on_boarding__didacticiel");
      return;
    }
    const x = (current + 1) * width;
    if (isStill) carousel.current?.scrollTo({ x, animated: false });
    else scrollSmoothly(carousel.current, { x });
  }

  return (
    <StepSafeAreaContainer
      footer={
        <>
          <Paginator data={SLIDES} scrollX={scrollX} />
          <StepFooter
            style={styles.footer}
            primaryButton={{
              label: formatMessage({ id: "onboarding.steps.cta.next" }),
              onPress: goOn,
              testID: testIds.onBoarding.step2.continue,
            }}
          />
        </>
      }
    >
      <DSText
        typo="headline"
        role="heading"
        maxFontSizeLocked={false}
        testID={testIds.onBoarding.step2.title}
        style={[styles.title, isShort && styles.short]}
      >
        {formatMessage({ id: "onboarding.page2.title" })}
      </DSText>
      <View style={styles.carousel}>
        <Animated.ScrollView
          ref={carousel}
          style={styles.slides}
          horizontal
          pagingEnabled
          bounces={false}
          showsHorizontalScrollIndicator={false}
          onScroll={onScroll}
          scrollEventThrottle={16}
        >
          {SLIDES.map((Substep, slide) => (
            <View key={slide} collapsable={false} aria-hidden={slide !== current}>
              <Substep scrollX={scrollX} />
            </View>
          ))}
        </Animated.ScrollView>
      </View>
    </StepSafeAreaContainer>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 40, marginHorizontal: 40, textAlign: "center" },
  short: { marginTop: 20, marginHorizontal: 20 },
  footer: { paddingTop: 0 },
  carousel: { flexGrow: 1, justifyContent: "center", paddingTop: 20 },
  slides: { flexGrow: 0 },
});
