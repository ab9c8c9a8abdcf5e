import { lazy, Suspense } from "react";

import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import { useKameleoonFeatureFlag } from "@/analytics/experiments/useKameleoonFeatureFlag";
import { loadLate } from "@/components/loadLate";
import { SteadyVersion } from "@/components/SteadyVersion";

/** Guests see them once: no later launch loads them. */
const OnBoardingScreen = lazy(async () => ({
  default: (await loadLate(() => import("@/screens/onboarding/OnBoardingScreen"))).OnBoardingScreen,
}));
const OnBoardingScreenVersionB = lazy(async () => ({
  default: (await loadLate(() => import("@/screens/onboarding/OnBoardingScreenVersionB")))
    .OnBoardingScreenVersionB,
}));

export default function OnboardingRoute() {
  const { value } = useKameleoonFeatureFlag(FEATURE_KEYS.ONBOARDING_REDESIGN);
  return (
    <SteadyVersion feature={FEATURE_KEYS.ONBOARDING_REDESIGN}>
      <Suspense>{value === "on" ? <OnBoardingScreenVersionB /> : <OnBoardingScreen />}</Suspense>
    </SteadyVersion>
  );
}
