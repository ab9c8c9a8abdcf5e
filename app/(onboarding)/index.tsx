import { OnboardingToCome } from "@/screens/onboarding/OnboardingToCome";

export default function OnboardingRoute() {
  return <OnboardingToCome />;
}
