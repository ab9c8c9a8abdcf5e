import { useFocusEffect } from "expo-router";
import { useCallback, useEffect, useRef } from "react";

import { useSpokenChange } from "@/design-system/speech/useSpokenChange";
import { useIntl } from "@/i18n/intl";
import { askForNotifications } from "@/services/engagement/askForNotifications";

import { Step1 } from "./steps/Step1";
import { Step2 } from "./steps/Step2";
import { Step3 } from "./steps/Step3";
import { Step4 } from "./steps/Step4";
import { tellCompletion } from "./tellCompletion";
import { useSteps } from "./useSteps";

const STEPS = [
  { Step: Step1, title: "onboarding.page1.title" },
  { Step: Step2, title: "onboarding.page2.title" },
  { Step: Step3, title: "onboarding.page3.title" },
  { Step: Step4, title: "onboarding.page4.title" },
];
const PUSH_REQUEST_DELAY_MS = 1000;

/** The first launch in four steps: welcome, how it works, what guests gain, where they are. */
export function OnBoardingScreen() {
  const shownAt = useRef(0);
  useEffect(() => {
    shownAt.current = Date.now();
  }, []);
  usePushRequest();
  const { currentIndex, ...steps } = useSteps(STEPS.length, () => void tellCompletion(shownAt.current));
  const { Step, title } = STEPS[currentIndex]!;
  // Nothing else tells guests who hear a phone that the page has changed under the button.
  useSpokenChange(useIntl().formatMessage({ id: title }));
  return <Step {...steps} />;
}

/** Asks for notifications, as soon as the guest has had a moment to see where they are. */
function usePushRequest(): void {
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(askForNotifications, PUSH_REQUEST_DELAY_MS);
      return () => clearTimeout(timer);
    }, []),
  );
}
