import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import { useKameleoonFeatureFlag } from "@/analytics/experiments/useKameleoonFeatureFlag";
import { OnBoardingScreen } from "@/screens/onboarding/OnBoardingScreen";
import { OnBoardingScreenVersionB } from "@/screens/onboarding/OnBoardingScreenVersionB";

export default function OnboardingRoute() {
  const { value } = useKameleoonFeatureFlag(FEATURE_KEYS.ONBOARDING_REDESIGN);
  return value === "on" ? <OnBoardingScreenVersionB /> : <OnBoardingScreen />;
}
